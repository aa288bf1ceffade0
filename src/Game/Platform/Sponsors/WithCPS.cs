using Game.Platform.Bridge;

namespace Game.Platform.Sponsors;

/// <summary>
/// Players can support somebody who makes films about the game, at a service outside. Without its address and the game's key in the
/// settings there is no such service, and nothing is ever sent.
/// </summary>
/// <param name="settings">Where the service is, and who the game is there.</param>
/// <param name="isLive">Whether players are real ones, or those of a server for trials.</param>
/// <param name="http">The line.</param>
public sealed partial class WithCPS(ZorlaPlusSettings.Sponsorship settings, Func<bool> isLive, HttpClient http)
{
    private const string Post = "POST";

    public bool IsCPSAvailable => settings.GameKey != "" && Host != "";

    /// <summary>Whom the player supports, as the service said last.</summary>
    public CreatorInfo? SupportingCreatorInfo { get; private set; }

    /// <summary>Whether a creator gets a share of what the player pays.</summary>
    public bool ShouldSendPaymentToCPS => IsCPSAvailable && CreatorPayCode != null;

    public string? CreatorPayCode => SupportingCreatorInfo?.PayCode;

    private string Host => isLive() ? settings.LiveHost : settings.TrialHost;

    public async Task<CreatorInfo?> CreateSponsor(string sponsorUid, string sponsorNickname, string payCode) =>
        SupportingCreatorInfo = await Ask<CreatorInfo>("sponsor/create", new { sponsorUid, sponsorNickname, payCode });

    public async Task<CreatorInfo?> GetSponsor(string sponsorUid) => SupportingCreatorInfo = await Ask<CreatorInfo>("sponsor/get", new { sponsorUid });

    public async Task CancelSponsor(string sponsorUid)
    {
        await Ask<object>("sponsor/canceled", new { sponsorUid });
        SupportingCreatorInfo = null;
    }

    /// <summary>Whom one can support.</summary>
    /// <param name="active">Which of them; -1 for all.</param>
    public async Task<ListCreatorData[]> ListCreator(int active) => await Ask<ListCreatorData[]>("creator/list", new { active }) ?? [];

    /// <summary>The player has paid for something, and the creator with this code is credited with it.</summary>
    public Task CreatePayment(string receipt, string receiptDate, string sponsorUid, string? payCode, long amount, string sponsorNickname, string gameServer) =>
        Ask<object>("payment/create", new { receipt, receiptDate, sponsorUid, payCode, amount, sponsorNickname, gameServer });

    private async Task<T?> Ask<T>(string what, object question) =>
        (await SendAsync<T>($"https://{Host}/api/v2/{what}", Post, System.Text.Json.JsonSerializer.Serialize(question))).Data;
}
