/*
 * Reads a battle from a JSON file and opens the battle scene with it. Open sets the stage up
 * through InterfaceStage.Show, hands the battle to the game as TestBattle, and then steps frames
 * until the scene controller is no longer busy.
 */
using System.Text.Json;
using System.Text.Json.Serialization;
using Game.Battle.Trials;
using Game.Shell;
using QvEngine;
using Showings.Interface;

namespace Showings;

/// <summary>Plays a battle that a file describes. After its end it begins anew.</summary>
internal static class GameServiceForTestScene
{
    /// <summary>
    /// Lenient about comments, commas and letter case, but a property that the battle does not know
    /// is an error, so a misspelt name is not passed over.
    /// </summary>
    private static readonly JsonSerializerOptions Format = new()
    {
        AllowOutOfOrderMetadataProperties = true,
        AllowTrailingCommas = true,
        Converters = { new JsonStringEnumConverter() },
        PropertyNameCaseInsensitive = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
    };

    /// <exception cref="JsonException">The file describes no battle.</exception>
    public static void Open(string path)
    {
        // A file that holds just "null" deserializes to null, which becomes the same kind of
        // exception as malformed JSON.
        var test = JsonSerializer.Deserialize<BattleTestScene>(File.ReadAllText(path), Format) ?? throw new JsonException("The file is empty.");
        InterfaceStage.Show(
            game =>
            {
                test.Prepare(game);
                game.TestBattle = test;
            },
            test.Language);
        var scenes = GameService.Instance.SceneController;
        scenes.OpenScene(SceneId.Ingame);
        while (scenes.IsBusy) FrameLoop.Step();
    }
}
