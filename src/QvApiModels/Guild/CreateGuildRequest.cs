/*
 * Carries the new guild's settings and the transaction id that ITransactional asks for.
 */
using QvApiModels.Guild.Enums;

namespace QvApiModels.Guild;

/// <summary>The body of POST /guild/create.</summary>
public sealed class CreateGuildRequest : ITransactional
{
    [Required] public string? Name { get; set; }
    [Required] public string? Intro { get; set; }
    [Required] public string? Notice { get; set; }
    /// <summary>
    /// This and the other int, enum and bool properties cannot be null; left unset they hold 0,
    /// AUTO or false.
    /// </summary>
    [Required] public int MarkId { get; set; }
    [Required] public GuildJoinType JoinType { get; set; }
    [Required] public int BattlePower { get; set; }
    [Required] public int Language { get; set; }
    [Required] public bool Public { get; set; }
    [Required] public string? TransactionId { get; set; }
}
