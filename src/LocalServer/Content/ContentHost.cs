using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using Microsoft.AspNetCore.Http;
using Microsoft.Net.Http.Headers;
using QvApiModels.Common;
using QvApiModels.Endpoints;

namespace LocalServer.Content;

/// <summary>
/// The files that need no session: all that the builder put into the package's folder "Host". The address is not known when they are written,
/// so "{host}" in a JSON file becomes the one by which the player reaches this server, be it through a tunnel. A folder's list of checksums is made when it is asked for.
/// A picture without words lies there once, and is served in the folder of every language. All are asked for as PNG and lie there as WebP,
/// which takes a quarter of the room; who reads them knows them by their first bytes.
/// </summary>
internal sealed class ContentHost(ServerOptions options)
{
    private const string VersionList = "_md5list.txt";
    private const string AskedPicture = ".png", KeptPicture = ".webp";
    private const int PartsOfCacheKey = 3;
    private static readonly string[] Languages = [.. Enum.GetValues<Region.Language>().Select(StaticFiles.Name)];
    private readonly ConcurrentDictionary<(string Path, long Length, DateTime Written), string> _checksums = [];
    private readonly string _folder = Path.GetFullPath(Path.Combine(options.PackageFolder, "Host")) + Path.DirectorySeparatorChar;

    /// <summary>The address of an event's picture would also fit the endpoint "/event/{0}/{1}", so that pictures must be told apart first.</summary>
    public static bool IsPicture(HttpRequest request) =>
        request.Path.Value is { } path && path.EndsWith(AskedPicture, StringComparison.Ordinal) && IsInALanguagesFolder(path);

    public async Task Serve(HttpContext context)
    {
        byte[]? content = context.Request.Method == "GET" ? await Read(context.Request) : null;
        if (content == null)
        {
            context.Response.StatusCode = StatusCodes.Status404NotFound;
            return;
        }

        if (content.AsSpan().StartsWith("RIFF"u8)) context.Response.ContentType = "image/webp";
        ReadOnlyMemory<byte> part = Cut(context, content);
        context.Response.ContentLength = part.Length;
        await context.Response.BodyWriter.WriteAsync(part, context.RequestAborted);
    }

    /// <summary>A download that broke off asks for the rest: "bytes=1000-". Any other part is not on offer, and the whole file is sent.</summary>
    private static ReadOnlyMemory<byte> Cut(HttpContext context, byte[] content)
    {
        if (context.Request.GetTypedHeaders().Range is not { Unit.Value: "bytes", Ranges: { Count: 1 } ranges }
            || ranges.Single() is not { From: { } start, To: null }) return content;
        if (start >= content.Length)
        {
            context.Response.StatusCode = StatusCodes.Status416RangeNotSatisfiable;
            return default;
        }

        context.Response.StatusCode = StatusCodes.Status206PartialContent;
        context.Response.GetTypedHeaders().ContentRange = new ContentRangeHeaderValue(start, content.Length - 1, content.Length);
        return content.AsMemory((int)start);
    }

    private async Task<byte[]?> Read(HttpRequest request)
    {
        string path = request.Path.Value ?? "";
        if (path.Contains('\0')) return null;
        string file = Path.GetFullPath(Path.Join(_folder, path));
        if (!file.StartsWith(_folder, StringComparison.Ordinal)) return null;
        if (file.EndsWith(VersionList, StringComparison.Ordinal)) return ListVersions(Path.GetDirectoryName(file)!, request.Host.Value!);
        if (file.EndsWith(AskedPicture, StringComparison.Ordinal)) file = Path.ChangeExtension(file, KeptPicture);
        if (!File.Exists(file) && IsInALanguagesFolder(file[_folder.Length..])) file = InNeighbour(StaticFiles.AnyLanguage, file);
        if (!File.Exists(file)) return null;
        return file.EndsWith(".json", StringComparison.Ordinal)
            ? Encoding.UTF8.GetBytes((await File.ReadAllTextAsync(file)).Replace("{host}", request.Host.Value, StringComparison.Ordinal))
            : await File.ReadAllBytesAsync(file);
    }

    private static bool IsInALanguagesFolder(string path) => Languages.Contains(Path.GetFileName(Path.GetDirectoryName(path)));

    /// <summary>The client knows a download by the last parts of its address, and fetches it anew when the checksum beside that differs.</summary>
    private byte[] ListVersions(string folder, string host)
    {
        FileInfo[] files = Directory.Exists(folder) ? new DirectoryInfo(folder).GetFiles("*", SearchOption.AllDirectories) : [];
        var served = files.SelectMany(PlacesOf, static (file, place) => (File: file, Place: place)).ToList();
        return JsonSerializer.SerializeToUtf8Bytes(new
        {
            Keys = served.Select(each => string.Join('/', each.Place[_folder.Length..].Split(Path.DirectorySeparatorChar).Prepend(host).TakeLast(PartsOfCacheKey))),
            Values = served.Select(each => ChecksumOf(each.File)),
        });
    }

    /// <summary>Worked out once for each file, and again when the builder writes it anew.</summary>
    private string ChecksumOf(FileInfo file) =>
        _checksums.GetOrAdd((file.FullName, file.Length, file.LastWriteTimeUtc), static key => Convert.ToHexStringLower(MD5.HashData(File.ReadAllBytes(key.Path))));

    private static IEnumerable<string> PlacesOf(FileInfo file)
    {
        string asked = file.Extension == KeptPicture ? Path.ChangeExtension(file.FullName, AskedPicture) : file.FullName;
        return file.Directory!.Name == StaticFiles.AnyLanguage ? Languages.Select(language => InNeighbour(language, asked)) : [asked];
    }

    private static string InNeighbour(string folder, string file) => Path.Join(Path.GetDirectoryName(Path.GetDirectoryName(file)), folder, Path.GetFileName(file));
}
