using QvEngine.Drawing.Memory;
using SkiaSharp;

namespace QvEngine.Drawing;

/// <summary>
/// A picture that the renderer can draw from. Sprites of one texture go out in one batch. The pixels of a file or a download are read when
/// they are first needed; they may be released at any time (see <see cref="TextureMemory"/>) and come back when they are drawn again. A
/// picture that the program made and that was released draws nothing.
/// </summary>
public sealed class Texture : IDisposable
{
    private readonly TexturePaints _paints = new();
    private readonly string? _file;

    /// <summary>What the file or the download holds. It stays at hand when an update puts another file in its place while the game is open.</summary>
    private readonly SKData? _data;
    private SKImage? _image;
    private Task<SKImage?>? _reading;
    private Task<SKImage?>? _finer;
    private SKImage? _gpuImage;
    private GRContext? _gpu;
    private TexturePixels? _pixels;
    private readonly bool _isPacked;
    private bool _isBroken;
    private bool _isHalved;
    private bool _isWatched;
    private bool _repeats;
    private bool? _isOpaque;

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
        _data = SKData.Create(file);
        if (_data is null) return;
        if (PackedPicture.TryReadSize(_data.AsSpan(), out int width, out int height))
        {
            (Width, Height, _isPacked) = (width, height, true);
            return;
        }

        using var codec = SKCodec.Create(_data);
        if (codec is not null) (Width, Height) = (codec.Info.Width, codec.Info.Height);
    }

    private Texture(string name, SKData download, SKImage image)
        : this(name, image) => _data = download;

    internal static Texture White { get; } = Make("white", SKColors.White);

    /// <summary>Stands for a file that proves to be damaged.</summary>
    private static Texture Nothing { get; } = Make("nothing", SKColors.Transparent);

    public string Name { get; }

    public int Width { get; }

    public int Height { get; }

    /// <summary>Whether the picture goes on beyond its edges. Only whole pictures can repeat, not the sprites of an atlas.</summary>
    public bool Repeats
    {
        get => _repeats;
        set
        {
            if (_repeats == value) return;
            _repeats = value;
            _paints.Clear();
            Version++;
        }
    }

    /// <summary>Whether nothing shows through any part of it.</summary>
    internal bool IsOpaque => _isOpaque ??= _isPacked ? PackedPicture.IsOpaque(_data!) : _image is { AlphaType: SKAlphaType.Opaque };

    /// <summary>Whether smaller copies are made. Not for a picture that changes.</summary>
    internal bool HasSmallerCopies { get; init; } = true;

    /// <summary>Whether it was or will be drawn so large that its half would look blurred.</summary>
    internal bool IsFine { get; set; }

    /// <summary>Rises when the picture shows something else.</summary>
    internal int Version { get; private set; }

    /// <summary>When it was last drawn or read, counted by <see cref="TextureMemory"/>.</summary>
    internal int LastFrame { get; private set; }

    /// <summary>False while it waits for its first frame.</summary>
    internal bool WasDrawn { get; private set; }

    /// <summary>The memory that its pixels take now, on the graphics card too.</summary>
    internal long Bytes
    {
        get
        {
            if (_pixels is { IsPacked: true }) return _pixels.Bytes;
            long whole = 4L * Width * Height, own = _isHalved ? whole / 4 : whole;
            return (_image is null && _reading is null ? 0 : own) + (_gpuImage is null ? 0 : own * 4 / 3) + (_finer is null ? 0 : whole) + (_pixels?.Bytes ?? 0);
        }
    }

    /// <summary>Whether only the tiles are read that are drawn, when they are.</summary>
    private bool IsReadInTiles => _isPacked && !TextureMemory.IsOnCard;

    /// <summary>
    /// Whether a card gets the picture in half its size, which takes a quarter of the memory: most are painted twice as fine as the usual window
    /// shows them. One that was drawn finer once stays whole, and so does one whose size cannot be halved.
    /// </summary>
    private bool IsHalfEnough => _isPacked && TextureMemory.IsOnCard && !TextureMemory.IsWindowFine && !IsFine && (Width | Height) % 2 == 0;

    private bool CanBeRead => (_file is not null || _data is not null) && !_isBroken;

    /// <summary>
    /// The picture in the bytes of a PNG or JPEG file, such as a download. Null when they are none. May be called on any thread. Nobody
    /// has to release it.
    /// </summary>
    public static Texture? FromBytes(string name, ReadOnlySpan<byte> bytes)
    {
        var data = SKData.CreateCopy(bytes);
        if (PictureReader.Read(data) is not { } image)
        {
            data.Dispose();
            return null;
        }

        // Nobody may ever look at it: until then it is the first to make room.
        var picture = new Texture(name, data, image);
        picture.Watch();
        return picture;
    }

    /// <summary>
    /// Notes that the picture is about to be drawn. If its pixels are not there, other threads begin to read them, and whoever paints waits
    /// for the rest: so all pictures of a new page are read at the same time. False: there are none.
    /// </summary>
    /// <param name="isFine">Whether half of it would be too small for this.</param>
    public bool Load(bool isFine = true)
    {
        IsFine |= isFine;
        if (IsFine && _isHalved) TakeFiner(waits: false);
        if (_image is null && _gpuImage is null)
        {
            if (!CanBeRead) return false;

            // Without a size nothing would be drawn, and nobody told.
            if (Width == 0) Read();
            else if (!IsReadInTiles) _reading ??= BeginReading();
        }

        WasDrawn = true;
        if (LastFrame != TextureMemory.Frame || !_isWatched) NoteUse();
        return true;
    }

    /// <summary>Begins to read the pixels on another thread if they are not there. A frame that needs them sooner waits for the rest.</summary>
    public Task LoadAsync()
    {
        // Also when they are there: they must not make room for others just before they are drawn.
        NoteUse();
        if (_image is not null || _gpuImage is not null || !CanBeRead) return Task.CompletedTask;

        // There is nothing to read ahead, but whoever waits counts on going on in a later frame, as with a picture that is read whole.
        if (IsReadInTiles) return Task.Run(static () => { });
        return _reading ??= BeginReading();
    }

    /// <summary>A copy in another size. Each pixel is blended from the four around its place.</summary>
    public Texture Scaled(int width, int height)
    {
        var image = ImageFor(null);
        using var bitmap = new SKBitmap(image.Info.WithSize(width, height));
        using var canvas = new SKCanvas(bitmap);

        // The first pixel shows the very corner of the picture, and not the middle of what it covers.
        var place = SKMatrix.CreateScaleTranslation((float)width / image.Width, (float)height / image.Height, 0.5f, 0.5f);
        using var shader = image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear), place);
        using var paint = new SKPaint { Shader = shader, BlendMode = SKBlendMode.Src };
        canvas.DrawPaint(paint);
        canvas.Flush();
        return new Texture(Name, SKImage.FromBitmap(bitmap)) { HasSmallerCopies = false };
    }

    /// <summary>Frees the pixels' memory.</summary>
    public void Release()
    {
        _paints.Clear();
        _gpuImage?.Dispose();
        if (_reading is not null) _ = DropWhenRead(_reading);
        if (_finer is not null) _ = DropWhenRead(_finer);
        (_gpuImage, _reading, _finer, WasDrawn, _isHalved) = (null, null, null, false, false);
        DropImage();
        if (_isWatched) TextureMemory.Forget(this);
        _isWatched = false;
    }

    public void Dispose() => Release();

    /// <summary>Shows another picture of the same size from now on, and frees the last one.</summary>
    internal void Replace(SKImage image)
    {
        Release();
        (_image, _isOpaque) = (image, null);
        Version++;
    }

    /// <summary>A part of the picture was painted anew.</summary>
    internal void MarkChanged() => Version++;

    /// <summary>For what is painted once and then kept: whoever paints waits for the whole picture, if its half is not enough.</summary>
    internal void Finish()
    {
        if (!IsFine || !_isHalved) return;
        TakeFiner(waits: true);
        Load();
    }

    /// <summary>The pixels for drawing in memory.</summary>
    internal TexturePixels Pixels
    {
        get
        {
            if (_pixels is null && _image is null && _reading is null && IsReadInTiles && CanBeRead) OpenTiles();
            return _pixels ??= new TexturePixels(ImageFor(null), HasSmallerCopies);
        }
    }

    /// <summary>The paint that draws this texture's triangles, kept from frame to frame.</summary>
    internal SKPaint Paint(GRContext? gpu, Effect? effect, bool hasLight, int level)
    {
        var image = level == 0 ? ImageFor(gpu) : Pixels.ImageOf(level);
        return _paints.Find(this, gpu is not null, effect, hasLight, image, _isHalved ? 1 : level);
    }

    private static async Task DropWhenRead(Task<SKImage?> reading) => (await reading)?.Dispose();

    private static Texture Make(string name, SKColor color)
    {
        using var bitmap = new SKBitmap(8, 8, color.Alpha == byte.MaxValue);
        bitmap.Erase(color);
        return new Texture(name, SKImage.FromBitmap(bitmap));
    }

    private void DropImage()
    {
        _pixels?.Dispose();
        _image?.Dispose();
        (_pixels, _image) = (null, null);
    }

    private void OpenTiles()
    {
        if (PackedPicture.Open(_data!) is not { } packed) return;
        _pixels = new TexturePixels(packed);
        _image = _pixels.Image;
    }

    private void NoteUse()
    {
        LastFrame = TextureMemory.Frame;
        Watch();
    }

    private void Watch()
    {
        if (_isWatched || !CanBeRead) return;
        _isWatched = true;
        TextureMemory.Watch(this);
    }

    /// <summary>Reads the whole picture. Its half is shown until then, so that the game does not stand still.</summary>
    private void TakeFiner(bool waits)
    {
        _finer ??= Task.Run(() => PictureReader.Read(_data));
        if (!waits && !_finer.IsCompleted) return;
        var whole = _finer;
        _finer = null;
        Release();
        _reading = whole;
        Version++;
    }

    private Task<SKImage?> BeginReading()
    {
        _isHalved = IsHalfEnough;
        return Task.Run(Decode);
    }

    private SKImage? Decode() => PictureReader.Read(_data, _isHalved ? 1 : 0);

    private void Read()
    {
        _image = _reading is null ? Decode() : _reading.GetAwaiter().GetResult();
        _reading = null;
        _isBroken = _image is null;
        if (_isBroken) Log.Warning($"The picture {_file ?? Name} is missing or damaged.");
    }

    private SKImage ImageFor(GRContext? gpu)
    {
        if (gpu is null || !HasSmallerCopies)
        {
            // Drawing in memory makes its smaller copies itself, from the whole picture.
            IsFine = true;
            if (_isHalved) Release();
            if (_image is null && CanBeRead) Read();
            return _image ?? Nothing._image!;
        }

        if (_gpuImage is not null && ReferenceEquals(_gpu, gpu)) return _gpuImage;

        // After the device was lost there is a new one, which knows none of the old pictures.
        _paints.Clear();
        _gpuImage?.Dispose();
        if (_pixels is { IsPacked: true }) DropImage();
        if (_image is null && CanBeRead) Read();
        if (_image is null) return Nothing.ImageFor(gpu);

        // Smaller copies keep pictures smooth that are drawn at a fraction of their size. The card makes them, or the game would stand still meanwhile.
        var whole = _image.ToTextureImage(gpu, mipmapped: false, budgeted: true);
        _gpuImage = whole?.ToTextureImage(gpu, mipmapped: true, budgeted: false);

        // A single pixel has none: there Skia answers with the very same picture.
        if (!ReferenceEquals(whole, _gpuImage)) whole?.Dispose();
        _gpu = gpu;
        if (_gpuImage is null) return _image;

        // What can be read again need not be kept twice.
        if (CanBeRead) DropImage();

        return _gpuImage;
    }
}
