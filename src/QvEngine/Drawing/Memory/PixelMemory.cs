using System.Runtime.InteropServices;

namespace QvEngine.Drawing.Memory;

/// <summary>Memory for the pixels of pictures. What is freed goes back to the system at once, and not into gaps that the next picture does not fit.</summary>
internal static unsafe partial class PixelMemory
{
    /// <summary>From this size on, a block of memory gets pages of its own.</summary>
    private const int OwnPagesFrom = 512 * 1024;

    private const int OwnPagesOption = -3;

    static PixelMemory()
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            // Without this the system's library raises the size each time a large block is freed, up to 32 MB.
            _ = SetOption(OwnPagesOption, OwnPagesFrom);
        }
        catch (EntryPointNotFoundException)
        {
            // Another library than Debian's, which needs no advice.
        }
    }

    public static uint* Allocate(int stride, int height) => (uint*)NativeMemory.Alloc((nuint)stride * (nuint)height, sizeof(uint));

    public static uint* AllocateEmpty(int stride, int height) => (uint*)NativeMemory.AllocZeroed((nuint)stride * (nuint)height, sizeof(uint));

    public static void Free(void* pixels) => NativeMemory.Free(pixels);

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}
