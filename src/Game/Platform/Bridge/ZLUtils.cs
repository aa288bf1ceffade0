/*
 * Passes the bridge's messages to the engine's log, with Secrets.Mask applied in the string
 * overloads, to which the JSON and exception overloads hand the text they have built.
 */
using System.Text;
using QvSdk.Util;

namespace Game.Platform.Bridge;

/// <summary>The log of the bridge. Tokens and receipts never reach it.</summary>
public static class ZLUtils
{
    private const int Indent = 3;

    public static void Log(string text) => QvEngine.Log.Info(Secrets.Mask(text));

    public static void Log(string text, string jsonString) => Log(text + "\n" + ArrangeJSON(jsonString));

    public static void LogWarning(string text) => QvEngine.Log.Warning(Secrets.Mask(text));

    public static void LogError(string text) => QvEngine.Log.Error(Secrets.Mask(text));

    public static void LogError(Exception error) => LogError(error.ToString());

    /// <summary>Spreads JSON over lines for reading. Marks inside texts break lines too.</summary>
    public static string ArrangeJSON(string? text)
    {
        var arranged = new StringBuilder();
        int depth = 0;
        foreach (char mark in text ?? "")
        {
            // A closing mark lowers the depth before its line break, so it lines up with the line
            // that opened it: {"a":1} becomes three lines, the middle one indented by 3.
            if (mark is '}' or ']') NewLine(--depth);
            arranged.Append(mark);
            if (mark is '{' or '[') NewLine(++depth);
            else if (mark == ',') NewLine(depth);
        }

        return arranged.ToString();

        // Surplus closing marks take the depth below zero, and Append throws on a negative count,
        // hence the floor.
        void NewLine(int level) => arranged.Append('\n').Append(' ', Indent * Math.Max(0, level));
    }
}
