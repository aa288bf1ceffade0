using System.Text;
using QvEngine.Drawing;
using SkiaSharp;

namespace ContentBuilder;

/// <summary>Takes the files and the faults of one job.</summary>
internal sealed class Output(string folder)
{
    private readonly List<string> _files = [];
    private readonly List<string> _errors = [];

    public IReadOnlyList<string> Files => _files;
    public ICollection<string> Errors => _errors;

    /// <summary>Reports a fault and lets the job go on to find more of them.</summary>
    public void Error(string file, int line, string message) => _errors.Add(new ContentException(file, line, message).Message);

    public void Write(string path, string text) => Write(path, Encoding.UTF8.GetBytes(text));

    public void Write(string path, ReadOnlySpan<byte> data)
    {
        // Written beside and moved into place: a game that runs meanwhile never reads half a file.
        string file = Claim(path), part = file + ".part";
        try { File.WriteAllBytes(part, data); }
        catch (IOException fault) { throw new DiskException(fault.Message); }
        File.Move(part, file, overwrite: true);
    }

    /// <summary>Writes a picture of the package.</summary>
    /// <param name="path">Without an ending.</param>
    /// <param name="picture">What was painted.</param>
    public void Write(string path, SKPixmap picture) => Write(path + PackedPicture.Ending, PicturePacker.Pack(picture));

    /// <summary>Full path for a program or library that writes the file itself.</summary>
    public string Claim(string path)
    {
        string file = Path.Combine(folder, path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        _files.Add(path);
        return file;
    }
}
