using Game.Platform.Bridge;
using Game.Platform.Sponsors;
using Game.Services.Delivery;
using QvEngine.Layouts;

namespace Game.Platform;

/// <content>Whom the player supports among those who make films about the game.</content>
public sealed partial class PlatformService
{
    [NotInLayout]
    public WithCPS WithCPS { get; private set; } = null!;

    /// <summary>After the login. The game does not wait for it.</summary>
    public async Task AskForSponsor(string userId)
    {
        if (!WithCPS.IsCPSAvailable) return;
        try
        {
            await WithCPS.GetSponsor(userId);
        }
        catch (CPSNetworkException fault)
        {
            CrashlyticsLogException($"{fault.GetType().Name} : {nameof(AskForSponsor)}\n{fault.Type}, HTTP {fault.ResponseCode}: {fault.Message}");
        }
    }

    private void InitializeCPS() => WithCPS = new WithCPS(ZorlaPlusSettings.Sponsors, () => !Host.IsDevServer, Downloads.Http);
}
