// The test's hand in Java. It is given a line, "method|argument|argument", and answers with a text. Lists are
// written with commas, and "null" is null.
package example.food_trucks;

import java.lang.reflect.InvocationTargetException;
import java.lang.reflect.Method;
import java.util.ArrayList;
import java.util.Arrays;
import java.util.List;
import java.util.concurrent.Callable;
import java.util.concurrent.FutureTask;
import java.util.concurrent.TimeUnit;
import java.util.stream.Collectors;

final class Script {
    private static final List<String> calls = new ArrayList<>();
    private static String mood = "yes";  // how the app answers: "yes", "no" or "throws"

    // The natives of AndroidJNI are each called on a new thread; the view's, and what follows, on the caller's.
    static String run(String line) throws Exception {
        String[] words = line.split("\\|", -1);
        for (Class<?> owner : List.of(AndroidJNI.class, GameView.class, Script.class))
            for (Method method : owner.getDeclaredMethods()) {
                if (!method.getName().equals(words[0])) continue;
                Object[] arguments = new Object[method.getParameterCount()];
                Arrays.setAll(arguments, at -> read(words[at + 1], method.getParameterTypes()[at]));
                Callable<Object> call = () -> method.invoke(null, arguments);
                try {
                    return written(owner == AndroidJNI.class ? elsewhere(call) : call.call());
                } catch (InvocationTargetException thrown) {
                    return thrown.getCause().toString();
                }
            }
        throw new NoSuchMethodException(words[0]);
    }

    static void load(String library) { System.load(library); }
    static void answer(String how) { mood = how; }

    static String calls() {  // since the last look, one a line
        String all = String.join("\n", calls);
        calls.clear();
        return all;
    }

    // Each thread tells of as many scores of a user of its own, and asks for documents, while frames run.
    static void storm(int threads, int scores) throws Exception {
        final int global = AndroidJNI.getGlobalKeyValue().length;
        List<FutureTask<Object>> all = new ArrayList<>();
        for (int number = 0; number < threads; ++number) {
            String user = "rival" + number;
            all.add(started(() -> {
                for (int score = 1; score <= scores; ++score) {
                    AndroidJNI.readDataCallback(user, "Truck_1_ScoreDoc", new String[] {"s" + score}, new int[] {score});
                    if (AndroidJNI.getKeyName(36).length != 127 || AndroidJNI.getGlobalKeyValue().length != global)
                        throw new AssertionError("half a document");
                }
                return null;
            }));
        }
        while (!all.stream().allMatch(FutureTask::isDone)) GameView.frame(1 / 60f);
        for (FutureTask<Object> one : all) one.get();
        GameView.frame(1 / 60f);
    }

    // ---- For the app's classes ----

    static boolean note(String owner, Object... arguments) {
        if (mood.equals("throws")) throw new UnsupportedOperationException();
        String method = Arrays.stream(new Throwable().getStackTrace())
            .map(StackTraceElement::getMethodName).filter(name -> !name.equals("note")).findFirst().get();
        calls.add(owner + "." + method
            + Arrays.stream(arguments).map(one -> "|" + written(one)).collect(Collectors.joining()));
        return mood.equals("yes");
    }

    static Object elsewhere(Callable<Object> work) throws Exception { return started(work).get(60, TimeUnit.SECONDS); }

    private static FutureTask<Object> started(Callable<Object> work) {
        FutureTask<Object> task = new FutureTask<>(work);
        new Thread(task).start();
        return task;
    }

    private static Object read(String word, Class<?> type) {
        if (word.equals("null")) return null;
        if (type == int.class) return Integer.valueOf(word);
        if (type == float.class) return Float.valueOf(word);
        if (type == boolean.class) return Boolean.valueOf(word);
        if (type == int[].class) return Arrays.stream(word.split(",")).mapToInt(Integer::parseInt).toArray();
        if (type != String[].class) return word;
        return Arrays.stream(word.split(",")).map(one -> read(one, String.class)).toArray(String[]::new);
    }

    private static String written(Object value) {
        if (value instanceof int[]) return written(Arrays.stream((int[]) value).boxed().toArray());
        if (!(value instanceof Object[])) return value == null ? "" : value.toString();
        return Arrays.stream((Object[]) value).map(Script::written).collect(Collectors.joining(","));
    }
}
