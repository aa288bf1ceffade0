using System.Collections.Concurrent;
using System.Xml;
using System.Xml.Linq;

namespace QvEngine.Layouts;

/// <summary>
/// The layout files below some folders, found by path without regard to letter case or the kind of slash. What stands in several comes from
/// the first. Any thread may read them.
/// </summary>
internal sealed class LayoutFolder
{
    private readonly Dictionary<string, (string File, string Name)> _files = new(StringComparer.OrdinalIgnoreCase);
    private readonly ConcurrentDictionary<string, LayoutElement> _read = new(StringComparer.OrdinalIgnoreCase);

    public LayoutFolder(params string[] roots)
    {
        foreach (string root in roots.Where(Directory.Exists))
            foreach (string file in Directory.EnumerateFiles(root, "*.xml", SearchOption.AllDirectories))
                if (Path.GetRelativePath(root, file) is var name) _files.TryAdd(Path.ChangeExtension(name, null).Replace('\\', '/'), (file, name));
    }

    public IEnumerable<string> Paths => _files.Keys.Order(StringComparer.Ordinal);

    public bool Has(string path) => _files.ContainsKey(path.Replace('\\', '/'));

    /// <summary>Reads a layout that stands in no file.</summary>
    public static LayoutElement Parse(string xml) => LayoutElement.Read(XDocument.Parse(xml, LoadOptions.SetLineInfo).Root!, "text");

    /// <summary>The file's root element, or null when there is no such file. The element is shared: copy it before changing it.</summary>
    public LayoutElement? Read(string path)
    {
        path = path.Replace('\\', '/');
        if (_read.TryGetValue(path, out var known)) return known;
        if (!_files.TryGetValue(path, out var found)) return null;
        var (file, name) = found;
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
}
