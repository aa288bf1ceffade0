using System.Collections.Concurrent;
using System.Runtime.InteropServices;

namespace QvEngine.Drawing.Memory;

/// <summary>
/// Memory for the pixels of pictures. A large block comes straight from the system, in large pages: a picture's first touch of ordinary ones
/// can take longer than unpacking it. And it goes back there when it is freed, not into gaps that the next picture does not fit.
/// </summary>
internal static unsafe partial class PixelMemory
{
    private const long LargePage = 2 << 20;
    private const long LargeFrom = 1 << 20;

    private const int ReadAndWrite = 3, PrivateAndEmpty = 0x22;
    private const int UseLargePages = 14, Prepare = 23;
    private const int KeptBlockOption = -3, LargestKeptBlock = 512 << 10;

    private static readonly ConcurrentDictionary<nint, (nint Start, nint Length)> Large = [];

    /// <summary>
    /// The C library keeps what is freed, for each thread apart, and larger blocks the larger ones it has seen. The buffers in which pictures
    /// are unpacked would all stay, and the program grow with every look at a screen. From this size on they go back to the system.
    /// </summary>
    static PixelMemory()
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            _ = SetOption(KeptBlockOption, LargestKeptBlock);
        }
        catch (EntryPointNotFoundException)
        {
            // Another C library, which has no such habit.
        }
    }

    public static uint* Allocate(int stride, int height) =>
        AllocateLarge(stride, height) is var large && large != null ? large : (uint*)NativeMemory.Alloc((nuint)stride * (nuint)height, sizeof(uint));

    /// <summary>Pixels that are all transparent.</summary>
    public static uint* AllocateEmpty(int stride, int height) =>
        AllocateLarge(stride, height) is var large && large != null ? large : (uint*)NativeMemory.AllocZeroed((nuint)stride * (nuint)height, sizeof(uint));

    public static void Free(void* pixels)
    {
        if (Large.TryRemove((nint)pixels, out var block)) _ = Unmap(block.Start, block.Length);
        else NativeMemory.Free(pixels);
    }

    /// <summary>Null where there are no such pages, or for a block that would waste them.</summary>
    private static uint* AllocateLarge(int stride, int height)
    {
        long length = (long)stride * height * sizeof(uint);
        if (length < LargeFrom || !OperatingSystem.IsLinux()) return null;
        nint start = Map(0, (nint)(length + LargePage), ReadAndWrite, PrivateAndEmpty, -1, 0);
        if (start == -1) return null;

        // Large pages begin at their multiples. What is left at the end is less than one, and is prepared in one go.
        nint first = (nint)((start + LargePage - 1) / LargePage * LargePage), end = (nint)(first + length), lastPage = (nint)(end / LargePage * LargePage);
        _ = Advise(first, (nint)length, UseLargePages);
        if (end > lastPage) _ = Advise(lastPage, end - lastPage, Prepare);
        Large[first] = (start, (nint)(length + LargePage));
        return (uint*)first;
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);

    [LibraryImport("libc", EntryPoint = "mmap")]
    private static partial nint Map(nint address, nint length, int protection, int kind, int file, nint offset);

    [LibraryImport("libc", EntryPoint = "munmap")]
    private static partial int Unmap(nint address, nint length);

    [LibraryImport("libc", EntryPoint = "madvise")]
    private static partial int Advise(nint address, nint length, int advice);
}
