/*
 * Fetches notices, typed notices and banners in the language the caller names. Each method wraps
 * one client call in a named Order, for the guard and the log, and hands it to the inherited
 * SendAsync.
 */
using QvApiModels.Common;
using QvApiModels.Notice;
using QvSdk;

namespace Game.Requests;

/// <summary>News and banners.</summary>
public sealed class NoticeRequest(NetworkHandler handler, QvClient client) : NetworkRequestBase(handler, client)
{
    /// <summary>
    /// The callback gets only the list, which may be null even in an answer that arrived.
    /// </summary>
    public Task<NoticeResponse?> GetNoticeAsync(Region.Language language, Action<List<Notice>?>? done) =>
        SendAsync(new Order<NoticeResponse>(nameof(GetNoticeAsync), () => Client.Notice.GetNoticeAsync(language), answer => done?.Invoke(answer.Notice)));

    public Task<TypeNoticeResponse?> GetTypeNoticeAsync(Region.Language language, Action<TypeNoticeResponse>? done) =>
        SendAsync(new Order<TypeNoticeResponse>(nameof(GetTypeNoticeAsync), () => Client.Notice.GetTypeNoticeAsync(language), done));

    public Task<BannerResponse?> GetBannerAsync(Region.Language language, Action<List<Banner>?>? done) =>
        SendAsync(new Order<BannerResponse>(nameof(GetBannerAsync), () => Client.Banner.GetBannerAsync(language), answer => done?.Invoke(answer.Banner)));
}
