using System.Globalization;
using QvValues;

namespace QvEngine.Drawing;

/// <summary>Sprites that share a few textures because they are seen together. The textures are read when they are first drawn, or before by <see cref="LoadAsync"/>.</summary>
public sealed class Atlas
{
    private const int Columns = 16;

    private readonly Dictionary<string, Sprite> _sprites = new(StringComparer.OrdinalIgnoreCase);
    private readonly List<Texture> _pages = [];

    private Atlas(string name) => Name = name;

    public string Name { get; }

    public IReadOnlyCollection<Sprite> Sprites => _sprites.Values;

    /// <summary>A sprite of this atlas. A missing one is null and a line in the log.</summary>
    public Sprite? Find(string name) => Resources.Expect($"{Name}/{name}", _sprites.GetValueOrDefault(name));

    /// <summary>Reads the textures on other threads, so that no frame waits for them.</summary>
    public Task LoadAsync() => Task.WhenAll(_pages.Select(static page => page.LoadAsync()));

    /// <summary>Frees the textures' memory. If a sprite is drawn again they come back.</summary>
    public void Release()
    {
        foreach (var page in _pages) page.Release();
    }

    /// <summary>
    /// Reads an atlas's index. Its first line is "atlas 1" and the pixels for one unit; each further line is a sprite: its name and page, its
    /// place and size, its size before empty rims were cut off and what was cut off on the left and at the top, borders, and pivot.
    /// </summary>
    internal static Atlas Read(string name, string file, Func<string, string?> findPage)
    {
        var atlas = new Atlas(name);
        using var lines = new StreamReader(file);
        if (lines.ReadLine()?.Split(' ') is not ["atlas", "1", var density])
            throw new InvalidDataException($"{file}: the first line must be \"atlas 1 SCALE\". Build the content again.");
        float pixelsPerUnit = Number(density);
        while (lines.ReadLine() is { } line)
        {
            var cells = line.Split('\t');
            if (cells.Length != Columns) throw new InvalidDataException($"{file}: {cells[0]} has {cells.Length} columns instead of {Columns}. Build the content again.");
            var n = Array.ConvertAll(cells[1..], Number);
            atlas._sprites[cells[0]] = new Sprite(cells[0], atlas.Page((int)n[0], findPage))
            {
                Source = new Rect(n[1], n[2], n[3], n[4]),
                FullSize = new(n[5], n[6]),
                Offset = new(n[7], n[8]),
                Border = new(n[9], n[10], n[11], n[12]),
                Pivot = new(n[13], n[14]),
                PixelsPerUnit = pixelsPerUnit,
            };
        }

        return atlas;
    }

    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    private Texture Page(int number, Func<string, string?> findPage)
    {
        while (_pages.Count <= number)
        {
            string page = _pages.Count == 0 ? Name : $"{Name}_{_pages.Count}";
            _pages.Add(new Texture(page, findPage(page) ?? page));
        }

        return _pages[number];
    }
}
