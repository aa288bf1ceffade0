using System.Globalization;
using Game.Platform.Bridge;
using Game.Platform.Sponsors;
using Game.Services.Delivery;

namespace Game.Platform.Parts;

/// <summary>Whom the player supports among those who make films about the game.</summary>
internal sealed class Sponsorship(PlatformService platform) : PlatformPart(platform)
{
    public WithCPS WithCPS { get; private set; } = null!;

    /// <summary>After the login. The game does not wait for it.</summary>
    public Task AskForSponsor(string userId) => WithCPS.IsCPSAvailable ? Try(() => WithCPS.GetSponsor(userId), nameof(AskForSponsor)) : Task.CompletedTask;

    /// <summary>After a payment. The game does not wait for it.</summary>
    public Task TellSponsorOfPayment(string receipt, long amount, string userId, string nickname, string server)
    {
        if (!WithCPS.ShouldSendPaymentToCPS) return Task.CompletedTask;
        string now = DateTime.UtcNow.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);
        return Try(() => WithCPS.CreatePayment(receipt, now, userId, WithCPS.CreatorPayCode, amount, nickname, server), nameof(TellSponsorOfPayment));
    }

    private async Task Try(Func<Task> request, string name)
    {
        try
        {
            await request();
        }
        catch (CPSNetworkException fault)
        {
            ReportSponsorFault(fault, name);
        }
    }

    /// <summary>The service is somebody else's, so its faults are heard of only here.</summary>
    /// <param name="fault">What it answered.</param>
    /// <param name="name">The request.</param>
    public void ReportSponsorFault(CPSNetworkException fault, string name) =>
        Platform.CrashlyticsLogException($"{fault.GetType().Name} : {name}\n{fault.ToLogString()}");

    public void InitializeCPS() => WithCPS = new WithCPS(ZorlaPlusSettings.Sponsors, () => !Host.IsDevServer, Downloads.Http);
}
