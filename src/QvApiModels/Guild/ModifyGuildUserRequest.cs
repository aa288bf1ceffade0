namespace QvApiModels.Guild;

/// <summary>The body of POST /guild/user/modify. What is null stays as it is.</summary>
public sealed class ModifyGuildUserRequest
{
    public bool? KickIsViewed { get; set; }
    public bool? Tutorial { get; set; }
}
