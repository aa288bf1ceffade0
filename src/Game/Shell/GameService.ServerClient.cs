using Game.Services.Network;
using QvSdk;
using QvSdk.Tamo.Hosting;
using Log = QvEngine.Log;

namespace Game.Shell;

/// <content>What the server's client asks of the program in which it runs.</content>
public sealed partial class GameService
{
    private static void LendToServerClient()
    {
        Logger.Output = WriteLog;
        TamoDataCacheManager.Use(new PreferenceStore());
    }

    private static void TellServerClient(bool hasFocus) => TamoComponentFactory.GetComponent<TamoComponent>()!.OnApplicationFocus(hasFocus);

    private static void WriteLog(LogLevel level, string message)
    {
        if (level >= LogLevel.ERROR) Log.Error(message);
        else if (level == LogLevel.WARN) Log.Warning(message);
        else Log.Info(message);
    }
}
