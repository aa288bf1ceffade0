using System.Globalization;
using QvEngine.Layouts;

namespace QvEngine.Animation.Clips;

/// <summary>
/// Reads a clip: a file of its own, or an element "Clip" with a name inside the element of a layout that plays it.
/// <code>
/// &lt;Clip wrap="loop"&gt;
///   &lt;Change at="panel" scale="0:0.7 0.28:1 outBack" alpha="0:0 0.1:1" /&gt;
///   &lt;Change at="panel/icon" pos="smooth 0:0,-40 0.3:0,0" sprite="0:star_off 0.3:star_on" Image.fillAmount="0:0 0.3:1" /&gt;
///   &lt;Event time="0.3" call="PlayFx" with="12" to="parents" /&gt;
/// &lt;/Clip&gt;
/// </code>
/// "at" is the path of names below the player's object; without it the object itself changes. Each other attribute is something to change:
/// pos, x, y, scale, rotation, size, alpha, color, active, or any attribute that the object has in layouts. Keys are "time:value" with a
/// comma between several numbers. Numbers go the straight way unless a curve stands behind the later key, or before the first one for all:
/// linear, step, smooth, inQuad, outQuad, inCubic, outCubic, inBack, outBack. Everything else holds from its time on. The clip is as long as
/// its last key or event unless it has a "length". An event calls a method of the object's own components, or with "to" also of those
/// above ("parents") or below ("children").
/// </summary>
internal static class ClipReader
{
    public static Clip Read(LayoutElement element, string name)
    {
        var tracks = new List<ClipTrack>();
        var events = new List<ClipEvent>();
        float length = 0;
        foreach (var child in element.Children)
        {
            if (child.Type == "Event")
            {
                events.Add(ReadEvent(child));
                length = MathF.Max(length, events[^1].Time);
                continue;
            }

            if (child.Type != "Change") throw new LayoutException(child.File, child.Line, $"a clip has Change and Event, no {child.Type}.");
            string path = child.Text("at") ?? "";
            foreach (var (property, keys) in child.Attributes)
            {
                if (property == "at") continue;
                tracks.Add(Try(keys, () => ReadTrack(path, property, keys.Value.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries))));
                length = MathF.Max(length, tracks[^1].Numbers?.Length ?? tracks[^1].Times[^1]);
            }
        }

        if (element.Attributes.TryGetValue("length", out var given)) length = Try(given, () => LayoutValues.Number(given.Value));
        return new Clip(name, length)
        {
            Wrap = element.Attributes.TryGetValue("wrap", out var wrap) ? Try(wrap, () => (ClipWrap)LayoutValues.Read(typeof(ClipWrap), wrap.Value)!) : ClipWrap.Once,
            Tracks = [.. tracks],
            Events = [.. events.OrderBy(static happening => happening.Time)],
        };
    }

    private static ClipEvent ReadEvent(LayoutElement element)
    {
        if (element.Text("call") is not { } method) throw new LayoutException(element.File, element.Line, "an event needs the method to call.");
        string? with = element.Text("with");
        object? argument = int.TryParse(with, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int number) ? number : with;
        float time = element.Attributes.TryGetValue("time", out var at) ? Try(at, () => LayoutValues.Number(at.Value)) : 0;
        var reach = element.Attributes.TryGetValue("to", out var to) ? Try(to, () => (Reach)LayoutValues.Read(typeof(Reach), to.Value)!) : Reach.Own;
        return new ClipEvent(time, method, argument, reach);
    }

    private static ClipTrack ReadTrack(string path, string property, string[] words)
    {
        var times = new List<float>();
        var texts = new List<string>();
        var numbers = new List<float>();
        var curves = new List<KeyCurve>();
        var usual = KeyCurve.Linear;
        foreach (string word in words)
        {
            int colon = word.IndexOf(':');
            if (colon < 0)
            {
                if (!KeyCurve.TryParse(word, out var curve)) throw new FormatException($"'{word}' is neither a key (time:value) nor a curve.");
                if (curves.Count == 0) usual = curve;
                else curves[^1] = curve;
                continue;
            }

            times.Add(LayoutValues.Number(word[..colon]));
            if (times.Count > 1 && times[^1] < times[^2]) throw new FormatException("keys must stand in the order of their times.");
            texts.Add(word[(colon + 1)..]);
            curves.Add(usual);
        }

        if (times.Count == 0) throw new FormatException("there are no keys. Write them as time:value.");
        bool isPair = property is "scale" or "size";
        foreach (string text in texts)
            if (!ReadNumbers(text, isPair, numbers)) return new ClipTrack(path, property, null, [.. times], [.. texts]);
        if (numbers.Count % times.Count != 0) throw new FormatException("all keys must have the same number of values.");
        return new ClipTrack(path, property, new KeyTrack(numbers.Count / times.Count, [.. times], [.. numbers], [.. curves]), [], []);
    }

    /// <summary>False: it is no number, and no colour either.</summary>
    private static bool ReadNumbers(string text, bool isPair, List<float> numbers)
    {
        if (QvValues.Color.TryParse(text, out var color))
        {
            numbers.AddRange([color.R, color.G, color.B, color.A]);
            return true;
        }

        string[] parts = text.Split(',');
        foreach (string part in parts)
        {
            if (!float.TryParse(part, NumberStyles.Float, CultureInfo.InvariantCulture, out float number)) return false;
            numbers.Add(number);
            if (isPair && parts.Length == 1) numbers.Add(number);
        }

        return true;
    }

    private static T Try<T>(LayoutText at, Func<T> read)
    {
        try
        {
            return read();
        }
        catch (FormatException error)
        {
            throw new LayoutException(at.File, at.Line, error.Message);
        }
    }
}
