/*
 * Carries the account fields of User plus a region number, so that a list can show characters of
 * different servers side by side. The two classes share no base type, so a field added to User has
 * to be added here by hand.
 */
namespace QvApiModels.Member;

/// <summary>A character in the list from which the player chooses: a <see cref="User"/> with its server's region.</summary>
public sealed class UserRegion
{
    /// <summary>
    /// Aliases of the User constants, so State is compared against the same text in both classes.
    /// </summary>
    public const string STATE_REG = User.STATE_REG;
    public const string STATE_OK = User.STATE_OK;
    public const string STATE_DEL_REQ = User.STATE_DEL_REQ;
    public const string STATE_DEL = User.STATE_DEL;
    public const string STATE_BAN = User.STATE_BAN;

    public long UserId { get; set; }
    public string? Nickname { get; set; }
    public int ThumbnailMetaId { get; set; }
    public int Level { get; set; }
    public long Exp { get; set; }
    public string? State { get; set; }
    public long CurrentTime { get; set; }
    public long LastLoginAt { get; set; }
    public long LastLogoutAt { get; set; }
    public long DelExpireAt { get; set; }
    public long CreatedAt { get; set; }
    public int Region { get; set; }

    /// <summary>
    /// Region is named as the exception, and nameof keeps that right when the property is renamed.
    /// </summary>
    public override string ToString() => TextForm.WithCommasExcept(this, nameof(Region));
}
