using System.Text;
using SDL;
using SkiaSharp;

namespace QvEngine.Drawing.Lettering;

/// <summary>
/// Keeps texts in an OpenGL texture. Skia can only replace whole pictures, so changed lines are handed to OpenGL directly, before
/// anything of the frame is drawn.
/// </summary>
internal sealed unsafe class GlTextSurface : ITextSurface
{
    private const uint Texture2D = 0x0DE1;
    private const uint Bgra = 0x80E1;
    private const uint Rgba8 = 0x8058;
    private const uint UnsignedByte = 0x1401;
    private const uint UnpackRowLength = 0x0CF2;
    private const uint UnpackAlignment = 0x0CF5;

    private static readonly delegate* unmanaged<int, uint*, void> GenTextures = (delegate* unmanaged<int, uint*, void>)Find("glGenTextures");
    private static readonly delegate* unmanaged<int, uint*, void> DeleteTextures = (delegate* unmanaged<int, uint*, void>)Find("glDeleteTextures");
    private static readonly delegate* unmanaged<uint, uint, void> BindTexture = (delegate* unmanaged<uint, uint, void>)Find("glBindTexture");
    private static readonly delegate* unmanaged<uint, int, void> PixelStore = (delegate* unmanaged<uint, int, void>)Find("glPixelStorei");
    private static readonly delegate* unmanaged<uint, int, int, int, int, int, uint, uint, void*, void> TexImage =
        (delegate* unmanaged<uint, int, int, int, int, int, uint, uint, void*, void>)Find("glTexImage2D");

    private static readonly delegate* unmanaged<uint, int, int, int, int, int, uint, uint, void*, void> TexSubImage =
        (delegate* unmanaged<uint, int, int, int, int, int, uint, uint, void*, void>)Find("glTexSubImage2D");

    private readonly GRContext _gpu;
    private readonly GRBackendTexture _backend;
    private uint _id;

    public GlTextSurface(GRContext gpu, int width, int height)
    {
        _gpu = gpu;
        uint id;
        GenTextures(1, &id);
        _id = id;
        BindTexture(Texture2D, id);
        TexImage(Texture2D, 0, (int)Rgba8, width, height, 0, Bgra, UnsignedByte, null);
        Changed();
        _backend = new GRBackendTexture(width, height, false, new GRGlTextureInfo(Texture2D, id, Rgba8));
        Texture = new Texture("texts", SKImage.FromTexture(gpu, _backend, GRSurfaceOrigin.TopLeft, SKColorType.Rgba8888, SKAlphaType.Premul)) { HasSmallerCopies = false };
    }

    public Texture Texture { get; }

    public void Write(int x, int y, int width, int height, ReadOnlySpan<uint> pixels)
    {
        BindTexture(Texture2D, _id);
        PixelStore(UnpackRowLength, 0);
        PixelStore(UnpackAlignment, 4);
        fixed (uint* data = pixels) TexSubImage(Texture2D, 0, x, y, width, height, Bgra, UnsignedByte, data);
        Changed();
    }

    public void Dispose()
    {
        Texture.Dispose();
        _backend.Dispose();
        uint id = _id;
        if (id != 0) DeleteTextures(1, &id);
        _id = 0;
    }

    private static nint Find(string name)
    {
        fixed (byte* text = Encoding.ASCII.GetBytes(name + '\0')) return SDL3.SDL_GL_GetProcAddress(text);
    }

    /// <summary>Skia must not rely on what it last set.</summary>
    private void Changed() => _gpu.ResetContext(GRGlBackendState.TextureBinding | GRGlBackendState.PixelStore);
}
