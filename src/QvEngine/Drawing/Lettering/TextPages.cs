using SkiaSharp;

namespace QvEngine.Drawing.Lettering;

/// <summary>
/// Keeps painted lines of text from frame to frame. When there is no room, those that were not drawn of late are given up; so memory
/// follows what is on the screen.
/// </summary>
internal sealed class TextPages(GRContext? gpu) : IDisposable
{
    public const int PageWidth = 2048;
    public const int PageHeight = 1024;

    /// <summary>A longer line is painted in several parts. Rims and slanted letters reach a little farther.</summary>
    public const int WidestPart = PageWidth - 128;

    private const int WidthStep = 64;

    private readonly List<TextPage> _pages = [];

    /// <summary>Counts drawn frames.</summary>
    public long Frame { get; private set; }

    public void BeginFrame() => Frame++;

    /// <summary>Finds a place. It is a little wider than asked for, so that a number may grow without moving.</summary>
    public TextSlot Rent(int width, int height)
    {
        width = Math.Min((width + WidthStep - 1) / WidthStep * WidthStep, PageWidth);
        foreach (var page in _pages)
            if (page.Rent(width, height) is { } slot) return slot;
        for (int i = _pages.Count - 1; i >= 0; i--)
        {
            _pages[i].Sweep(Frame - 1);
            if (_pages[i].Rent(width, height) is { } slot) return slot;
        }

        var added = new TextPage(PageWidth, PageHeight, gpu is null ? new MemoryTextSurface(PageWidth, PageHeight) : new GlTextSurface(gpu, PageWidth, PageHeight));
        _pages.Add(added);
        return added.Rent(width, height)!;
    }

    public void Dispose()
    {
        foreach (var page in _pages)
        {
            page.Sweep(long.MaxValue);
            page.Dispose();
        }

        _pages.Clear();
    }
}
