namespace ContentBuilder;

/// <summary>What the designers edit: the folder that every step reads from.</summary>
internal sealed class ContentFolder(string root)
{
    public string Root { get; } = Path.GetFullPath(root);

    /// <summary>Full paths of all files below a subfolder, in the same order on every machine; none if it does not exist.</summary>
    public IReadOnlyList<string> Files(string subfolder, string pattern = "*")
    {
        string folder = Path.Combine(Root, subfolder);
        if (!Directory.Exists(folder)) return [];
        string[] files = Directory.GetFiles(folder, pattern, SearchOption.AllDirectories);
        Array.Sort(files, StringComparer.Ordinal);
        return files;
    }

    /// <summary>The path below the folder, or the text as it is when it names nothing in there.</summary>
    public static string Below(string root, string text) => root.Length > 0 && text.StartsWith(root, StringComparison.Ordinal) ? text[root.Length..] : text;

    /// <summary>Path below the content folder with forward slashes: the name under which the game asks for it.</summary>
    public string NameOf(string file) => Path.GetRelativePath(Root, file).Replace('\\', '/');
}
