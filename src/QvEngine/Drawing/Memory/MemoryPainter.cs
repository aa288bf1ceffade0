using QvValues;
using SkiaSharp;

namespace QvEngine.Drawing.Memory;

/// <summary>
/// Draws a list into ordinary memory, several bands of the picture at once. On machines whose processor has to do a graphics card's work
/// this is much quicker than OpenGL.
/// </summary>
internal sealed unsafe class MemoryPainter : IDisposable
{
    private const int BandHeight = 32;

    private readonly ShapeReader _reader = new();
    private readonly List<TexturePixels?> _textures = [];
    private readonly BandPainter[] _painters;
    private readonly Lock _door = new();
    private readonly ManualResetEventSlim _isDone = new();
    private readonly ChangedBands _changed = new();
    private DrawList _list = null!;
    private PixelArea _target;
    private uint? _ground;
    private int _nextBand;
    private int _working;
    private bool _isOpen;

    public MemoryPainter()
    {
        _painters = new BandPainter[Environment.ProcessorCount];
        for (int i = 0; i < _painters.Length; i++) _painters[i] = new BandPainter(this);
    }

    /// <summary>Draws onto pixels of blue, green, red and opacity. What lies outside <paramref name="visible"/> (in units) stays.</summary>
    /// <param name="last">The frame that these pixels still show: only what changed since is painted, on <paramref name="ground"/>. Null: all is, on what is there.</param>
    public void Paint(DrawList list, SKPixmap target, Rect visible, DrawList? last = null, SKColor ground = default)
    {
        _list = list;
        _target = list.CutTo(new PixelArea((uint*)target.GetPixels(), target.RowBytes / sizeof(uint), 0, 0, target.Width, target.Height), visible);
        _changed.Find(list, last, _target, BandHeight);
        _ground = last is null ? null : (uint)ground;
        _reader.Clear();
        _textures.Clear();
        var steps = list.Steps;
        for (int i = 0; i < steps.Length; i++)
        {
            bool isOwn = steps[i] is { Kind: StepKind.Triangles, Effect: null };
            if (steps[i] is { Kind: StepKind.Triangles, Effect: not null }) _reader.NoteNeeds(steps[i], steps[i].Texture!.Pixels, list.PixelsPerUnit);
            _textures.Add(isOwn ? steps[i].Texture!.Pixels : null);
            if (isOwn) _reader.Read(steps[i], i, _textures[i]!, list);
        }

        if (_reader.Missing.Count > 0) ReadMissing();
        PaintBands();
    }

    /// <summary>A helper's turn. It may come late: then there is nothing left to do.</summary>
    public void Help(BandPainter painter)
    {
        lock (_door)
        {
            if (!_isOpen || painter.IsBusy) return;
            painter.IsBusy = true;
            _working++;
        }

        PaintWith(painter);
        lock (_door)
        {
            painter.IsBusy = false;
            if (--_working == 0 && !_isOpen) _isDone.Set();
        }
    }

    public void Dispose()
    {
        foreach (var painter in _painters) painter.Dispose();
        _isDone.Dispose();
    }

    /// <summary>Apart from <see cref="Paint"/>, which would otherwise make the object that the threads share in every frame.</summary>
    private void ReadMissing()
    {
        var missing = _reader.Missing;
        Parallel.For(0, missing.Count, i => missing[i].Pixels.ReadTile(missing[i].Tile));
    }

    private void PaintBands()
    {
        _nextBand = -1;
        _isDone.Reset();
        lock (_door) _isOpen = true;
        for (int i = 1; i < _painters.Length; i++) ThreadPool.UnsafeQueueUserWorkItem(_painters[i], preferLocal: false);
        PaintWith(_painters[0]);
        lock (_door)
        {
            _isOpen = false;
            if (_working == 0) return;
        }

        _isDone.Wait();
    }

    private void PaintWith(BandPainter painter)
    {
        int bands = (_target.Bottom - _target.Top + BandHeight - 1) / BandHeight;
        for (int band = Interlocked.Increment(ref _nextBand); band < bands; band = Interlocked.Increment(ref _nextBand))
        {
            var (from, to) = _changed[band];
            if (from >= to) continue;
            int top = _target.Top + (band * BandHeight);
            var area = _target.Cut(from, top, to, top + BandHeight);
            if (_ground is { } ground) area.Fill(ground);
            painter.Paint(_list, _reader.Shapes, System.Runtime.InteropServices.CollectionsMarshal.AsSpan(_textures), area);
        }
    }
}
