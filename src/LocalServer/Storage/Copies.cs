namespace LocalServer.Storage;

/// <summary>
/// The copies beside the players' file: one from when the game was last closed or something was last paid, one of each of the last days that were played, one from before
/// each migration, and one from before the last leap of the date. They are numbered and not dated, because a machine with a wrong date would take an old one for the newest.
/// </summary>
internal sealed class Copies(string file)
{
    private const int DaysKept = 3;

    /// <summary>The number of the copy from the last closing or payment. It goes when a newer day is kept.</summary>
    private const int Latest = 0;

    /// <summary>The newest first.</summary>
    private IEnumerable<string> All => Enumerable.Range(Latest, DaysKept + 1).Select(NameOfDay)
        .Concat(Enumerable.Range(0, Migrations.Newest).Reverse().Select(NameOfVersion))
        .Where(File.Exists);

    public bool Any => All.Any();

    /// <summary>Writes today's copy. When that fails, the older ones are still there.</summary>
    public void KeepDay(Database database)
    {
        string fresh = Write(database);
        for (int day = DaysKept; day > 1; day--)
            if (File.Exists(NameOfDay(day - 1))) File.Move(NameOfDay(day - 1), NameOfDay(day), overwrite: true);
        File.Move(fresh, NameOfDay(1), overwrite: true);
        File.Delete(NameOfDay(Latest));
    }

    public void KeepLatest(Database database) => File.Move(Write(database), NameOfDay(Latest), overwrite: true);

    /// <summary>Keeps what there was before the date leapt, in case it was wrong (see <see cref="FalseDate"/>). The copy's own clock says from when to when.</summary>
    public void KeepLeap(Database database, ClockReading before, ClockReading after)
    {
        string fresh = Write(database);
        using (Database? copy = Database.OpenCopy(fresh)) copy?.WriteClock(before with { Machine = after.Machine });
        File.Move(fresh, NameOfLeap, overwrite: true);
    }

    /// <summary>What <see cref="KeepLeap"/> has kept, if this game can read it. The caller closes it.</summary>
    public Database? OpenLeap()
    {
        Database? copy = File.Exists(NameOfLeap) ? Database.OpenCopy(NameOfLeap) : null;
        if (copy == null || copy.Version == Migrations.Newest) return copy;
        copy.Dispose();
        return null;
    }

    public void KeepVersion(Database database, int version)
    {
        File.Delete(NameOfVersion(version));
        database.CopyTo(NameOfVersion(version));
    }

    /// <summary>
    /// Sets the damaged file aside and puts the newest sound copy in its place. False when there is none: then nothing is in its place, and the
    /// spoilt copies are set aside too.
    /// </summary>
    public bool Restore()
    {
        string log = $"{file}-wal", fresh = $"{file}.restored", damaged = FreeNameFor("damaged");
        string? sound = All.FirstOrDefault(Database.IsSound);
        if (sound != null) File.Copy(sound, fresh, overwrite: true);
        else foreach (string spoilt in All.ToList()) File.Move(spoilt, FreeNameFor("spoilt-copy"));

        // The log must go first: the restored file would take it for its own.
        if (File.Exists(log)) File.Move(log, $"{damaged}-wal", overwrite: true);
        if (File.Exists(file) && sound != null) File.Replace(fresh, file, damaged);
        else if (File.Exists(file)) File.Move(file, damaged);
        else if (sound != null) File.Move(fresh, file);
        return sound != null;
    }

    private string Write(Database database)
    {
        string fresh = $"{file}.copy-new";
        File.Delete(fresh);
        try
        {
            database.CopyTo(fresh);
        }
        catch
        {
            // Half a copy would take the last room on the disk from the players' file itself.
            File.Delete(fresh);
            throw;
        }

        return fresh;
    }

    private string NameOfLeap => $"{file}.copy-leap";

    private string NameOfDay(int number) => $"{file}.copy-{number}";

    private string NameOfVersion(int version) => $"{file}.version-{version}";

    private string FreeNameFor(string what) => Enumerable.Range(1, int.MaxValue).Select(number => $"{file}.{what}-{number}").First(name => !File.Exists(name));
}
