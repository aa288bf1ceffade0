using System.Collections.Concurrent;
using System.Xml;
using System.Xml.Linq;

namespace QvEngine.Layouts;

/// <summary>
/// The layout files below some folders, found by path without regard to letter case or the kind of slash. What stands in several comes from
/// the first. Any thread may read them.
/// </summary>
internal sealed class LayoutFolder(params string[] roots)
{
    private const string Ending = ".xml";
    private readonly ResourceFolder[] _folders = Array.ConvertAll(roots, static root => new ResourceFolder(root));
    private readonly ConcurrentDictionary<string, LayoutElement> _read = new(StringComparer.OrdinalIgnoreCase);

    public IEnumerable<string> Paths => _folders.SelectMany(static folder => folder.PathsIn())
        .Where(static path => path.EndsWith(Ending, StringComparison.OrdinalIgnoreCase)).Select(static path => path[..^Ending.Length])
        .Distinct(StringComparer.OrdinalIgnoreCase).Order(StringComparer.Ordinal);

    public bool Has(string path) => Find(path) != null;

    /// <summary>Reads a layout that stands in no file.</summary>
    public static LayoutElement Parse(string xml) => LayoutElement.Read(XDocument.Parse(xml, LoadOptions.SetLineInfo).Root!, "text");

    /// <summary>The file's root element, or null when there is no such file. The element is shared: copy it before changing it.</summary>
    public LayoutElement? Read(string path)
    {
        path = path.Replace('\\', '/');
        if (_read.TryGetValue(path, out var known)) return known;
        if (Find(path) is not var (file, name)) return null;
        try
        {
            return _read[path] = LayoutElement.Read(XDocument.Load(file, LoadOptions.SetLineInfo).Root!, name);
        }
        catch (XmlException error)
        {
            throw new LayoutException(name, error.LineNumber, error.Message);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw new LayoutException(name, 0, error.Message);
        }
    }

    private (string File, string Name)? Find(string path)
    {
        foreach (var folder in _folders)
            if (folder.Find(path + Ending) is { } file) return (file, Path.GetRelativePath(folder.Root, file));
        return null;
    }
}
