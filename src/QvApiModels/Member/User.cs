namespace QvApiModels.Member;

/// <summary>A player's account on one server.</summary>
public sealed class User
{
    public const string STATE_REG = "REG";
    public const string STATE_OK = "OK";
    public const string STATE_DEL_REQ = "DEL_REQ";
    public const string STATE_DEL = "DEL";
    public const string STATE_BAN = "BAN";

    /// <summary>What old battles and brackets call somebody whose account is erased. Their name is free for others.</summary>
    public const string NoName = "-";

    public long UserId { get; set; }
    public string? Nickname { get; set; }
    public int ThumbnailMetaId { get; set; }
    public int Level { get; set; }
    public long Exp { get; set; }

    /// <summary>One of the constants above: new, in order, deletion asked for, deleted, banned.</summary>
    public string? State { get; set; }

    public long CurrentTime { get; set; }
    public long LastLoginAt { get; set; }
    public long LastLogoutAt { get; set; }

    /// <summary>When a deletion that was asked for takes effect.</summary>
    public long DelExpireAt { get; set; }

    public long CreatedAt { get; set; }

    public override string ToString() => TextForm.WithCommas(this);
}
