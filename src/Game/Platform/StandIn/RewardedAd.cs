namespace Game.Platform.StandIn;

/// <summary>Stands in for an advert: a sheet that says that none is shown, and gives the reward all the same.</summary>
internal sealed class RewardedAd
{
    private const int CollectKey = 2;

    private readonly string _unitId;
    private string _viewer = "";

    private RewardedAd(string unitId) => _unitId = unitId;

    public event Action? Opened;
    public event Action? Closed;

    /// <summary>An advert is shown once.</summary>
    public bool CanShow { get; private set; } = true;

    public static void Load(string unitId, Action<RewardedAd> done) => done(new RewardedAd(unitId));

    /// <summary>Names who watches, for the network's word to the game's server.</summary>
    public void SetVerification(string userId, string customData) => _viewer = $"{userId}/{customData}";

    public void Show(Action<double> rewarded)
    {
        CanShow = false;
        PlatformSheet.Open("Platform/Advert", static sheet => sheet.Say("Platform_Advert_Title", "Platform_Advert_Text"), choice =>
        {
            if (choice == CollectKey)
            {
                ServiceLog.Write("adverts", "reward", _unitId, _viewer);
                rewarded(1);
            }

            Closed?.Invoke();
        });
        Opened?.Invoke();
    }
}
