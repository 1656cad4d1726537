// Throw-away: stands in until drawing lands.
#include "engine/sprites.h"
namespace eng {
void Sprite::draw(Canvas&, const Affine&) const {}
void Label::draw(Canvas&, const Affine&) const {}
void Gauge::draw(Canvas&, const Affine&) const {}
void Particles::draw(Canvas&, const Affine&) const {}
void Puppet::draw(Canvas&, const Affine&) const {}
}  // namespace eng
