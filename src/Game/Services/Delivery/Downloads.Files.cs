using System.Net;
using System.Net.Http.Headers;
using QvEngine;

namespace Game.Services.Delivery;

/// <content>
/// Large files. One that broke off goes on where it ended, also after the game was closed, if the host can do that; and what does not match
/// begins again. A file is in its place only when it is whole.
/// </content>
public static partial class Downloads
{
    private const int Tries = 3;
    private const string PartEnding = ".part";

    /// <summary>Throws the last failure when the file cannot be had.</summary>
    /// <param name="file">What is wanted.</param>
    /// <param name="progress">Hears how many bytes are there, on another thread.</param>
    /// <param name="cancel">Ends it; what has arrived is kept for the next time.</param>
    public static Task GetFile(WantedFile file, Action<long>? progress = null, CancellationToken cancel = default) => Task.Run(async () =>
    {
        string part = $"{file.Path}.{file.Version}{PartEnding}";
        PrepareFolder(file, part);
        for (int tried = 1; ; tried++)
        {
            try
            {
                await Continue(file, part, progress, cancel);
                if (!file.IsWhole(part)) throw new InvalidDataException($"{file.Url} is not what the host's list promises.");
                File.Move(part, file.Path, overwrite: true);
                return;
            }
            catch (InvalidDataException fault)
            {
                File.Delete(part);
                if (tried == Tries) throw;
                Log.Warning($"{file.Url} begins again: {fault.Message}");
            }
            catch (Exception fault) when (tried < Tries && IsFailure(fault))
            {
                Log.Warning($"{file.Url} goes on: {fault.Message}");
            }
        }
    }, cancel);

    /// <summary>Removes what is left of older versions.</summary>
    private static void PrepareFolder(WantedFile file, string part)
    {
        string folder = Path.GetDirectoryName(file.Path)!;
        Directory.CreateDirectory(folder);
        foreach (string old in Directory.GetFiles(folder, $"{Path.GetFileName(file.Path)}.*{PartEnding}"))
            if (old != part || file.Version == "") File.Delete(old);
    }

    private static async Task Continue(WantedFile file, string part, Action<long>? progress, CancellationToken cancel)
    {
        using var target = new FileStream(part, file.Version == "" ? FileMode.Create : FileMode.OpenOrCreate, FileAccess.Write);
        long start = target.Length;
        var request = Ask(file.Url);
        if (start > 0 && start == file.Size) return;
        if (start > 0) request.Headers.Range = new RangeHeaderValue(start, null);
        try
        {
            await Fetch(Http, request, answer => Position(target, answer, start), file.Size, progress, StallLimit, cancel);
        }
        catch (HttpRequestException fault) when (fault.StatusCode == HttpStatusCode.RequestedRangeNotSatisfiable)
        {
            throw new InvalidDataException("What is there does not fit the host's file.", fault);
        }
    }

    /// <summary>A host that cannot go on in the middle sends the whole file.</summary>
    private static FileStream Position(FileStream target, HttpResponseMessage answer, long start)
    {
        bool goesOn = answer.StatusCode == HttpStatusCode.PartialContent;
        if (goesOn && answer.Content.Headers.ContentRange?.From != start) throw new InvalidDataException("The host goes on at another place.");
        if (!goesOn) target.SetLength(0);
        target.Position = target.Length;
        return target;
    }
}
