using Game.Board.Views.Objects;
using Game.Services.Assets;
using Game.Settings;
using Game.Shell;
using QvEngine;

namespace Game.Tests.Views;

/// <summary>Gives each test an empty screen with the game's content, and fails it when the game logs an error.</summary>
public abstract class FreshEngine : IDisposable
{
    private readonly List<string> _complaints = [];

    protected FreshEngine()
    {
        FrameLoop.Reset();
        ContentPackage.Open();
        Chance.Seed(1);
        AtlasService.Instance.LoadIngameItemBlockAtlas();
        Log.Written += Note;
    }

    public void Dispose()
    {
        FrameLoop.Reset();
        Log.Written -= Note;
        QvUIBlockObjectBlockBase.SetSymbolDarknessData(new SettingBlockData());
        GC.SuppressFinalize(this);
        Assert.Equal("", string.Join('\n', _complaints));
    }

    protected static void Pass(float seconds)
    {
        for (int frames = (int)(seconds * 60); frames > 0; frames--) FrameLoop.Step();
    }

    /// <summary>Takes the errors so far as expected, and says how many they were.</summary>
    protected int TakeErrors()
    {
        int count = _complaints.Count;
        _complaints.Clear();
        return count;
    }

    private void Note(LogLevel level, string line)
    {
        // A clip that names a part which is not there only warns.
        if (level == LogLevel.Error || line.StartsWith("Clip ", StringComparison.Ordinal)) _complaints.Add(line);
    }
}
