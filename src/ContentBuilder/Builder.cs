using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;
using ContentBuilder.Steps;

namespace ContentBuilder;

/// <summary>Runs the jobs of all steps whose inputs changed, over all cores. A broken input never stops the other jobs.</summary>
internal sealed class Builder(string contentFolder, string targetFolder, IReadOnlyList<IStep> steps)
{
    /// <summary>Slow ones first: they would otherwise run alone at the end.</summary>
    public static readonly IReadOnlyList<IStep> AllSteps =
    [
        new FilmStep(),
        new SoundStep(),
        new FigureStep(),
        new PictureStep(),
        new DownloadStep(),
        new NewsStep(),
        new AtlasStep(),
        new TableStep(),
        new BundleStep(),
        new MapStep(),
        new CopyStep(),
    ];

    private int _made;

    /// <summary>How many jobs this run has to do; 0 until that is known.</summary>
    public int Due { get; private set; }

    /// <summary>How many of them are done.</summary>
    public int Made => Volatile.Read(ref _made);

    public BuildReport Run()
    {
        Directory.CreateDirectory(targetFolder);
        // Tests, the game and a designer may all start a build of the same package: the second one waits and finds it done.
        using var turn = new Mutex(false, @"Global\content-" + Fingerprint(Path.GetFullPath(targetFolder)));
        try { turn.WaitOne(); }
        catch (AbandonedMutexException) { /* The other build was killed; its unfinished jobs have no stamp and run again. */ }
        try { return RunAlone(); }
        catch (IOException fault) { return new BuildReport(Made, 0, [fault.Message]); }
        finally { turn.ReleaseMutex(); }
    }

    private BuildReport RunAlone()
    {
        var errors = new ConcurrentQueue<string>();
        using var stamps = new StampFile(targetFolder);
        string root = Path.GetFullPath(contentFolder);
        var code = new CodeStampFile(targetFolder, root);
        var files = new ConcurrentDictionary<string, string>();
        var due = new List<(Job Job, string Stamp)>();
        int kept = 0;
        var jobs = Plan(errors);
        string?[] now = new string?[jobs.Count];
        Cores.Share(now.Length, i => Guard("the stamps", () => now[i] = StampOf(jobs[i], code, FileStamp), errors.Enqueue));
        for (int i = 0; i < now.Length; i++)
        {
            if (now[i] is not { } stamp) continue;
            if (stamps.Keep(jobs[i].Name, stamp)) kept++;
            else due.Add((jobs[i], stamp));
        }
        code.Save();
        Due = due.Count;
        bool planned = errors.IsEmpty;
        if (Due > 0) stamps.Begin();
        bool isStopped = false;
        Cores.Share(due.Count, i =>
        {
            if (Volatile.Read(ref isStopped)) return;
            try { Make(due[i].Job, due[i].Stamp, stamps, errors.Enqueue); }
            catch
            {
                Volatile.Write(ref isStopped, true);
                throw;
            }
        });
        // A step that could not plan says nothing about its old files, so they stay.
        stamps.Save(prune: planned);
        return new BuildReport(due.Count, kept, [.. errors.Distinct().Order(StringComparer.Ordinal)]);

        // What a file holds, not when it was written: a moved, copied or fresh checkout paints nothing anew.
        string FileStamp(string file) => files.GetOrAdd(file, path => ContentFolder.Below(root, path) + '|' + Convert.ToHexString(SHA256.HashData(File.ReadAllBytes(path)), 0, 12));
    }

    private void Make(Job job, string stamp, StampFile stamps, Action<string> tell)
    {
        var output = new Output(targetFolder);
        Guard(job.Name, () => job.Make(output), output.Errors.Add);
        foreach (string error in output.Errors) tell(error);
        stamps.Set(job.Name, output.Errors.Count == 0 ? stamp : StampFile.Failed, output.Files);
        Interlocked.Increment(ref _made);
    }

    private List<Job> Plan(ConcurrentQueue<string> errors)
    {
        var content = new ContentFolder(contentFolder);
        var jobs = new List<Job>();
        foreach (var step in steps)
            Guard(step.GetType().Name, () => jobs.AddRange(step.Plan(content)), errors.Enqueue);
        return jobs;
    }

    private static void Guard(string name, Action work, Action<string> tell)
    {
        try { work(); }
        catch (Exception fault) when (fault.GetBaseException() is not DiskException)
        {
            tell(fault.GetBaseException() is ContentException cause ? cause.Message : $"{name}: {fault}");
        }
    }

    private static string StampOf(Job job, CodeStampFile code, Func<string, string> fileStamp)
    {
        // How pictures are packed is no job's own code.
        var text = new StringBuilder(job.Settings).Append(PicturePacker.Quality);
        if (job.IsStampedByUse) text.Append('\n').Append(code.Of(job));
        else foreach (string folder in job.Code) text.Append('\n').Append(CodeStamps.Of(folder));
        foreach (string file in job.Files) text.Append('\n').Append(fileStamp(file));
        return Fingerprint(text.ToString());
    }

    private static string Fingerprint(string text) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(text)), 0, 12);
}
