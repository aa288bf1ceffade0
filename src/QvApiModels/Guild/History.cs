namespace QvApiModels.Guild;

/// <summary>A recent attack on the raid's boss.</summary>
public sealed class History
{
    public long UserId { get; set; }

    /// <summary>Unix seconds.</summary>
    public long CreatedAt { get; set; }

    public string? NickName { get; set; }
    public int Score { get; set; }
    public int ThumbnailID { get; set; }
    public int UserLevel { get; set; }
}
