namespace Game.Data;

/// <summary>How many adverts of one type the player may still watch, and when. Times are Unix seconds.</summary>
public sealed class AdSeeInfo
{
    public AdSeeType Type { get; init; }

    public int RemainCount { get; internal set; }

    /// <summary>No advert before this time; 0 for none to wait for.</summary>
    public long CoolTime { get; internal set; }

    /// <summary>When the count is renewed.</summary>
    public long NextTime { get; internal set; }

    /// <summary>What became of the last advert that was loaded.</summary>
    public AdSeeErrorCode ErrorCode { get; internal set; } = AdSeeErrorCode.ClearRequest;

    public string ErrorMessage { get; internal set; } = "";
}
