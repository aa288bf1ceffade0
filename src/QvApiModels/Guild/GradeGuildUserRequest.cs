using QvApiModels.Guild.Enums;

namespace QvApiModels.Guild;

/// <summary>The body of POST /guild/user/{0}/grade.</summary>
public sealed class GradeGuildUserRequest
{
    [Required] public GuildUserGrade UserGrade { get; set; }

    /// <summary>The sender gives up this grade of their own.</summary>
    [Required] public bool IsDelegate { get; set; }
}
