using QvEngine.Drawing.Memory;
using SkiaSharp;

namespace QvEngine.Drawing;

/// <summary>
/// A picture that the renderer can draw from. Sprites of one texture go out in one batch. The pixels of a file are read when they are
/// first needed; they may be released at any time and come back when they are drawn again. A picture that is not from a file and was
/// released draws nothing.
/// </summary>
public sealed class Texture : IDisposable
{
    private readonly TexturePaints _paints = new();
    private readonly string? _file;
    private SKImage? _image;
    private Task<SKImage?>? _reading;
    private SKImage? _gpuImage;
    private GRContext? _gpu;
    private TexturePixels? _pixels;
    private bool _isBroken;
    private bool _repeats;

    /// <summary>A picture that is made by the program.</summary>
    public Texture(string name, SKImage image)
    {
        Name = name;
        _image = image;
        (Width, Height) = (image.Width, image.Height);
    }

    internal Texture(string name, string file)
    {
        Name = name;
        _file = file;
        using var codec = SKCodec.Create(file);
        if (codec is not null) (Width, Height) = (codec.Info.Width, codec.Info.Height);
    }

    internal static Texture White { get; } = MakeWhite();

    public string Name { get; }

    public int Width { get; }

    public int Height { get; }

    /// <summary>Whether the picture goes on beyond its edges. Only whole pictures can repeat, not the sprites of an atlas.</summary>
    public bool Repeats
    {
        get => _repeats;
        set
        {
            if (_repeats != value) _paints.Clear();
            _repeats = value;
        }
    }

    /// <summary>Whether smaller copies are made. Not for a picture that changes.</summary>
    internal bool HasSmallerCopies { get; init; } = true;

    /// <summary>The picture in the bytes of a PNG or JPEG file, such as a download. Null when they are none. May be called on any thread.</summary>
    public static Texture? FromBytes(string name, ReadOnlySpan<byte> bytes)
    {
        using var data = SKData.CreateCopy(bytes);
        return Decode(data) is { } image ? new Texture(name, image) : null;
    }

    /// <summary>Reads the pixels now if they are not there. False: there are none to draw.</summary>
    public bool Load()
    {
        if (_image is not null || _gpuImage is not null) return true;
        if (_file is null || _isBroken) return false;
        Read(_file);
        return _image is not null;
    }

    /// <summary>Begins to read the pixels on another thread if they are not there. A frame that needs them sooner waits for the rest.</summary>
    public Task LoadAsync()
    {
        if (_image is not null || _gpuImage is not null || _file is null || _isBroken) return Task.CompletedTask;
        return _reading ??= BeginReading(_file);
    }

    /// <summary>Frees the pixels' memory.</summary>
    public void Release()
    {
        _paints.Clear();
        _gpuImage?.Dispose();
        (_gpuImage, _reading) = (null, null);
        DropImage();
    }

    public void Dispose() => Release();

    /// <summary>Shows another picture of the same size from now on, and frees the last one.</summary>
    internal void Replace(SKImage image)
    {
        Release();
        _image = image;
    }

    /// <summary>The pixels for drawing in memory.</summary>
    internal TexturePixels Pixels => _pixels ??= new TexturePixels(ImageFor(null), HasSmallerCopies);

    /// <summary>The paint that draws this texture's triangles, kept from frame to frame.</summary>
    internal SKPaint Paint(GRContext? gpu, Effect? effect, bool hasLight) => _paints.Find(this, gpu is not null, effect, hasLight, ImageFor(gpu));

    private static Task<SKImage?> BeginReading(string file) => Task.Run(() => Decode(file));

    private static SKImage? Decode(string file)
    {
        using var data = SKData.Create(file);
        return Decode(data);
    }

    private static SKImage? Decode(SKData? data)
    {
        using var image = data is null ? null : SKImage.FromEncodedData(data);
        return image?.ToRasterImage(true);
    }

    private static Texture MakeWhite()
    {
        using var bitmap = new SKBitmap(8, 8);
        bitmap.Erase(SKColors.White);
        return new Texture("white", SKImage.FromBitmap(bitmap));
    }

    private void DropImage()
    {
        _pixels?.Dispose();
        _image?.Dispose();
        (_pixels, _image) = (null, null);
    }

    private void Read(string file)
    {
        _image = _reading is null ? Decode(file) : _reading.GetAwaiter().GetResult();
        _reading = null;
        _isBroken = _image is null;
        if (_isBroken) Log.Warning($"The picture {_file} is missing or damaged.");
    }

    private SKImage ImageFor(GRContext? gpu)
    {
        if (gpu is null || !HasSmallerCopies)
        {
            if (_image is null && _file is not null) Read(_file);
            return _image ?? White._image!;
        }

        if (_gpuImage is not null && ReferenceEquals(_gpu, gpu)) return _gpuImage;

        // After the device was lost there is a new one, which knows none of the old pictures.
        _paints.Clear();
        _gpuImage?.Dispose();
        if (_image is null && _file is not null) Read(_file);
        if (_image is null) return White.ImageFor(gpu);

        // Smaller copies keep pictures smooth that are drawn at a fraction of their size.
        _gpuImage = _image.ToTextureImage(gpu, mipmapped: true, budgeted: false);
        _gpu = gpu;
        if (_gpuImage is null) return _image;
        if (_file is not null)
        {
            // A file can be read again, so its pixels need not be kept twice.
            DropImage();
        }

        return _gpuImage;
    }
}
