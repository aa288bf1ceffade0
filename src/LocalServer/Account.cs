using QvApiModels.Member;

namespace LocalServer;

/// <summary>Who a real player is. Times are Unix milliseconds.</summary>
internal sealed class Account
{
    public string Nickname { get; set; } = "";

    public string State { get; set; } = User.STATE_REG;

    public int Level { get; set; } = 1;

    /// <summary>Towards the next level.</summary>
    public long Exp { get; set; }

    public int ThumbnailId { get; set; }

    public int FrameId { get; set; }

    public int TitleId { get; set; }

    public int FlagId { get; set; }

    public long CreatedAt { get; set; }

    public long LastLoginAt { get; set; }

    public long LastLogoutAt { get; set; }

    /// <summary>When the account goes for good, after its player asked for that.</summary>
    public long DeleteAt { get; set; }

    /// <summary>The hash of the one session that holds.</summary>
    public string? SessionKey { get; set; }

    /// <summary>The store in which the player pays, as their device told at the last sign-in. Null: not known.</summary>
    public string? StoreName { get; set; }

    /// <summary>Heroes, costumes and stacks of items share one series of slot ids.</summary>
    public long LastSlotId { get; set; }
}
