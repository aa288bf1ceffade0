namespace QvApiModels.Guild;

/// <summary>The body of POST /guild/join/accept and POST /guild/join/reject.</summary>
public sealed class JoinIdRequest
{
    [Required] public long JoinId { get; set; }
}
