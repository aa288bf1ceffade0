/*
 * Builds a fresh GET request without a body for a static notice file and has the client fetch it.
 * The language alone selects the path, through StaticFiles.
 */
using QvApiModels.Common;
using QvApiModels.Endpoints;
using QvApiModels.Notice;

namespace QvSdk.Generated;

/// <summary>Fetches the notices from the content host.</summary>
public sealed class Notice(QvClientImpl client)
{
    public Task<NoticeResponse> GetNoticeAsync(Region.Language language) =>
        client.CallStaticResourceAsync<NoticeResponse>(HttpRequest.Create(StaticFiles.Notice(language), "GET"));

    /// <summary>
    /// The answer type must be written out, because an HttpRequest, unlike the endpoint objects
    /// elsewhere, does not carry one to infer.
    /// </summary>
    public Task<TypeNoticeResponse> GetTypeNoticeAsync(Region.Language language) =>
        client.CallStaticResourceAsync<TypeNoticeResponse>(HttpRequest.Create(StaticFiles.TypeNotice(language), "GET"));
}
