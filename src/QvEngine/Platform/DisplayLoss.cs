using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace QvEngine.Platform;

/// <summary>
/// When the X server goes away, its library ends the program in the middle of whatever call notices it. Nothing can be shown or touched
/// after that, but the game can say why it ends and save what the player has set.
/// </summary>
internal static unsafe class DisplayLoss
{
    public static void Watch()
    {
        if (NativeLibrary.TryLoad("libX11.so.6", out nint library) && NativeLibrary.TryGetExport(library, "XSetIOErrorHandler", out nint listen))
            ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<nint, int>, nint>)listen)(&OnLost);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int OnLost(nint display)
    {
        Log.Warning("The display was lost. The game saves and ends.");
        ApplicationEvents.Quit();
        return 0;
    }
}
