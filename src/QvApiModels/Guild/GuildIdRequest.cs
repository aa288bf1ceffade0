namespace QvApiModels.Guild;

/// <summary>The body of POST /guild/join/send.</summary>
public sealed class GuildIdRequest
{
    [Required] public long GuildId { get; set; }
}
