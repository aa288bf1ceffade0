namespace QvApiModels.Guild;

public sealed class UserIdRequest
{
    [Required] public long UserId { get; set; }
}
