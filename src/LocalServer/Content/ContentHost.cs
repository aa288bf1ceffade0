using Microsoft.AspNetCore.Http;

namespace LocalServer.Content;

/// <summary>The files that need no session: all that the builder put into the package's folder "Host".</summary>
internal sealed class ContentHost(ServerOptions options)
{
    private readonly string _folder = Path.GetFullPath(Path.Combine(options.PackageFolder, "Host")) + Path.DirectorySeparatorChar;

    public async Task Serve(HttpContext context)
    {
        string path = context.Request.Path.Value ?? "";
        string file = path.Contains('\0') ? "" : Path.GetFullPath(Path.Join(_folder, path));
        if (context.Request.Method != "GET" || !file.StartsWith(_folder, StringComparison.Ordinal) || !File.Exists(file))
        {
            context.Response.StatusCode = StatusCodes.Status404NotFound;
            return;
        }

        await using FileStream bytes = File.OpenRead(file);
        context.Response.ContentLength = bytes.Length;
        await bytes.CopyToAsync(context.Response.Body, context.RequestAborted);
    }
}
