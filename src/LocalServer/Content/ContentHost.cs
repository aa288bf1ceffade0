using System.Text;
using System.Text.Json;
using Microsoft.AspNetCore.Http;
using QvApiModels.Common;
using QvApiModels.Endpoints;

namespace LocalServer.Content;

/// <summary>
/// The files that need no session: all that the builder put into the package's folder "Host". The port is not known when they are written,
/// so "{host}" in a JSON file becomes this server's. A folder's list of versions is made when it is asked for.
/// A picture without words lies there once, and is served in the folder of every language.
/// </summary>
internal sealed class ContentHost(ServerOptions options)
{
    private const string VersionList = "_md5list.txt";
    private const int PartsOfCacheKey = 3;
    private static readonly string[] Languages = [.. Enum.GetValues<Region.Language>().Select(StaticFiles.Name)];
    private readonly string _folder = Path.GetFullPath(Path.Combine(options.PackageFolder, "Host")) + Path.DirectorySeparatorChar;

    /// <summary>The address of an event's picture would also fit the endpoint "/event/{0}/{1}", so that pictures must be told apart first.</summary>
    public static bool IsPicture(HttpRequest request) =>
        request.Path.Value is { } path && path.EndsWith(".png", StringComparison.Ordinal) && IsInALanguagesFolder(path);

    public async Task Serve(HttpContext context)
    {
        byte[]? content = context.Request.Method == "GET" ? await Read(context.Request) : null;
        if (content == null)
        {
            context.Response.StatusCode = StatusCodes.Status404NotFound;
            return;
        }

        context.Response.ContentLength = content.Length;
        await context.Response.BodyWriter.WriteAsync(content, context.RequestAborted);
    }

    private async Task<byte[]?> Read(HttpRequest request)
    {
        string path = request.Path.Value ?? "";
        if (path.Contains('\0')) return null;
        string file = Path.GetFullPath(Path.Join(_folder, path));
        if (!file.StartsWith(_folder, StringComparison.Ordinal)) return null;
        if (file.EndsWith(VersionList, StringComparison.Ordinal)) return ListVersions(Path.GetDirectoryName(file)!, request.Host.Value!);
        if (!File.Exists(file) && IsInALanguagesFolder(file[_folder.Length..])) file = InNeighbour(StaticFiles.AnyLanguage, file);
        if (!File.Exists(file)) return null;
        return file.EndsWith(".json", StringComparison.Ordinal)
            ? Encoding.UTF8.GetBytes((await File.ReadAllTextAsync(file)).Replace("{host}", $"127.0.0.1:{request.HttpContext.Connection.LocalPort}", StringComparison.Ordinal))
            : await File.ReadAllBytesAsync(file);
    }

    private static bool IsInALanguagesFolder(string path) => Languages.Contains(Path.GetFileName(Path.GetDirectoryName(path)));

    /// <summary>The client knows a download by the last parts of its address, and fetches it anew when the text beside that differs.</summary>
    private byte[] ListVersions(string folder, string host)
    {
        FileInfo[] files = Directory.Exists(folder) ? new DirectoryInfo(folder).GetFiles("*", SearchOption.AllDirectories) : [];
        var served = files.SelectMany(PlacesOf, static (file, place) => (File: file, Place: place)).ToList();
        return JsonSerializer.SerializeToUtf8Bytes(new
        {
            Keys = served.Select(each => string.Join('/', each.Place[_folder.Length..].Split(Path.DirectorySeparatorChar).Prepend(host).TakeLast(PartsOfCacheKey))),
            Values = served.Select(static each => $"{each.File.Length:x}-{each.File.LastWriteTimeUtc.Ticks:x}"),
        });
    }

    private static IEnumerable<string> PlacesOf(FileInfo file) =>
        file.Directory!.Name == StaticFiles.AnyLanguage ? Languages.Select(language => InNeighbour(language, file.FullName)) : [file.FullName];

    private static string InNeighbour(string folder, string file) => Path.Join(Path.GetDirectoryName(Path.GetDirectoryName(file)), folder, Path.GetFileName(file));
}
