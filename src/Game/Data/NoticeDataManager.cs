namespace Game.Data;

/// <summary>News and banners.</summary>
public sealed partial class NoticeDataManager
{
}
