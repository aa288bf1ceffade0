using System.Net;

namespace Game.Tests.MetaTable;

/// <summary>A content host that has the archive of the tables, or nothing.</summary>
internal sealed class ContentHost : HttpMessageHandler
{
    public const string FolderUrl = "http://content/tables";

    public byte[]? Archive { get; set; }

    protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) =>
        Task.FromResult(Archive != null && request.RequestUri!.AbsoluteUri == $"{FolderUrl}/csv.zip"
            ? new HttpResponseMessage { Content = new ByteArrayContent(Archive) }
            : new HttpResponseMessage(HttpStatusCode.NotFound));
}
