using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace QvEngine.Platform;

/// <summary>
/// The library of the X server ends the program in the middle of whatever call notices an error, unless somebody listens. When the server went
/// away, nothing can be shown or touched any more, but the game can say why it ends and save what the player has set.
/// </summary>
internal static unsafe class DisplayLoss
{
    public static void Watch()
    {
        if (!NativeLibrary.TryLoad("libX11.so.6", out nint library)) return;
        if (NativeLibrary.TryGetExport(library, "XSetIOErrorHandler", out nint listen))
            ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<nint, int>, nint>)listen)(&OnLost);
        if (NativeLibrary.TryGetExport(library, "XSetErrorHandler", out nint listenToRefusals))
            ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<nint, nint, int>, nint>)listenToRefusals)(&OnRefused);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int OnLost(nint display)
    {
        Log.Warning("The display was lost. The game saves and ends.");
        ApplicationEvents.Quit();
        return 0;
    }

    /// <summary>One request was refused, as for OpenGL where its driver does not load. Whoever asked sees it by the answer.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int OnRefused(nint display, nint error) => 0;
}
