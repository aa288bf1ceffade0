namespace QvApiModels.Guild;

/// <summary>Names a user. The endpoints take the id in their path instead.</summary>
public sealed class UserIdRequest
{
    [Required] public long UserId { get; set; }
}
