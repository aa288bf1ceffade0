using QvEngine;
using QvEngine.Layouts;

namespace Showings;

/// <summary>Opens the page on the screen again whenever a layout file is saved. Until it ends, the game reads layouts from where they are written.</summary>
public sealed class LayoutWatch : IDisposable
{
    private readonly string _folder;
    private readonly FileSystemWatcher _files;
    private int _isDue;

    /// <param name="folder">Where layouts are written: "content/Layouts" of the checkout.</param>
    public LayoutWatch(string folder)
    {
        _folder = Path.GetFullPath(folder);
        LayoutLibrary.Open(_folder);
        _files = new FileSystemWatcher(_folder, "*.xml") { IncludeSubdirectories = true };
        _files.Changed += Note;
        _files.Created += Note;
        _files.Deleted += Note;
        _files.Renamed += Note;
        _files.Error += Warn;
        try
        {
            _files.EnableRaisingEvents = true;
        }
        catch (IOException failure)
        {
            Warn(this, new ErrorEventArgs(failure));
        }
    }

    public void Dispose() => _files.Dispose();

    // Editors often use up what the system lets a user watch. It is missing for each folder, and said once.
    private void Warn(object sender, ErrorEventArgs fault)
    {
        _files.Error -= Warn;
        Log.Warning($"Saved layouts may go unseen: {fault.GetException().Message}");
    }

    // Editors save a file in several steps: one opening a frame is enough.
    private void Note(object sender, FileSystemEventArgs change)
    {
        if (Interlocked.Exchange(ref _isDue, 1) == 0) MainThread.Run(Reopen);
    }

    private void Reopen()
    {
        Interlocked.Exchange(ref _isDue, 0);
        LayoutLibrary.Open(_folder);
        Showing.Reopen();
    }
}
