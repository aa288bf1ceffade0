using Game.Services;
using QvApiModels.Notice;
using QvEngine;
using QvEngine.Storage;

namespace Game.Data;

/// <summary>News and banners, and which of them the player has read.</summary>
public sealed class NoticeDataManager : FeatureData
{
    public enum ReadNoticeType
    {
        ALL,
        EVENT,
        SYSTEM,
    }

    /// <summary>A new object each time that banners arrive: by that a banner strip sees that it must fill itself again.</summary>
    public Dictionary<BannerType, List<Banner>> Banners { get; private set; } = [];

    public List<TypeNotice> EventNotices { get; private set; } = [];

    public List<TypeNotice> SystemNotices { get; private set; } = [];

    public Banner? SNSBanner => Banners.GetValueOrDefault(BannerType.Sns)?.FirstOrDefault();

    public void SetTypeNotices(TypeNoticeResponse typeNoticeResponse)
    {
        EventNotices = InOrder(typeNoticeResponse.Event);
        SystemNotices = InOrder(typeNoticeResponse.System);
        Managers.Badge.SetData(BadgeDataManager.Category.Notice);

        static List<TypeNotice> InOrder(List<TypeNotice>? notices) => [.. (notices ?? []).OrderByDescending(static notice => notice.Order)];
    }

    public void SetBanners(List<Banner>? banners)
    {
        if (banners is null)
        {
            Log.Error("SetBanners , banners == null");
            return;
        }

        Banners = Enum.GetValues<BannerType>().ToDictionary(
            static type => type, type => banners.Where(banner => banner.BannerType == type).OrderBy(static banner => banner.Order).ToList());
    }

    public static void SetReadHistory(long msgId) => Preferences.SetInt(ReadKey(msgId), 1);

    public bool HasReadHistory(long msgId, ReadNoticeType readNoticeType) => Preferences.HasKey(ReadKey(msgId)) && readNoticeType switch
    {
        ReadNoticeType.SYSTEM => SystemNotices.Exists(notice => notice.Id == msgId),
        ReadNoticeType.EVENT => EventNotices.Exists(notice => notice.Id == msgId),
        _ => true,
    };

    /// <summary>Whether there is news that still counts and was not read.</summary>
    public bool HasNotReadItem(ReadNoticeType readNoticeType)
    {
        long now = Util.GetCurrentTimeStampMilliseconds();
        return (readNoticeType != ReadNoticeType.SYSTEM && EventNotices.Exists(IsUnread)) || (readNoticeType != ReadNoticeType.EVENT && SystemNotices.Exists(IsUnread));

        bool IsUnread(TypeNotice notice) => Util.ContainsTime(now, notice.StartAt, notice.EndAt) && !HasReadHistory(notice.Id, ReadNoticeType.ALL);
    }

    public TypeNotice? GetTypeNoticeByID(NoticeType type, long id) => type switch
    {
        NoticeType.System => SystemNotices.Find(notice => notice.Id == id),
        NoticeType.Event => EventNotices.Find(notice => notice.Id == id),
        _ => throw new ArgumentOutOfRangeException(nameof(type), type, null),
    };

    private static string ReadKey(long msgId) => $"NoticeReadInfo_{Managers.User.UserId}_{msgId}";
}
