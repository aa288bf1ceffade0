using System.Xml;
using System.Xml.Linq;
using QvEngine.Layouts;

namespace QvEngine.Animation.Clips;

/// <summary>An animation of the objects below its player, written in a file of the folder "Clips" or in a layout. <see cref="ClipReader"/> describes both.</summary>
public sealed class Clip
{
    private static readonly Dictionary<string, Clip> Loaded = new(StringComparer.OrdinalIgnoreCase);

    internal Clip(string name, float length) => (Name, Length) = (name, length);

    public string Name { get; }

    /// <summary>In seconds.</summary>
    public float Length { get; }

    public ClipWrap Wrap { get; internal init; }

    /// <summary>What it calls, in the order of time.</summary>
    public IReadOnlyList<ClipEvent> Events { get; internal init; } = [];

    internal ClipTrack[] Tracks { get; init; } = [];

    /// <summary>The clip of a file below "Clips", named without its ending. Null and a line in the log when it is missing or damaged.</summary>
    public static Clip? Load(string path)
    {
        if (Loaded.TryGetValue(path, out var known)) return known;
        string file = $"Clips/{path}.xml";
        if (Resources.ReadText(file) is not { } text) return null;
        try
        {
            return Loaded[path] = ClipReader.Read(LayoutElement.Read(XDocument.Parse(text, LoadOptions.SetLineInfo).Root!, file), Path.GetFileName(path));
        }
        catch (Exception error) when (error is XmlException or LayoutException)
        {
            Log.Error(error.Message);
            return null;
        }
    }

    internal static void Reset() => Loaded.Clear();
}
