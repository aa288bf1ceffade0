/*
 * Builds a GET request for one language's banner resource and has the client read the answer as a
 * BannerResponse.
 */
using QvApiModels.Common;
using QvApiModels.Endpoints;
using QvApiModels.Notice;

namespace QvSdk.Generated;

/// <summary>Fetches the banners from the content host.</summary>
public sealed class Banner(QvClientImpl client)
{
    public Task<BannerResponse> GetBannerAsync(Region.Language language) =>
        client.CallStaticResourceAsync<BannerResponse>(HttpRequest.Create(StaticFiles.Banner(language), "GET"));
}
