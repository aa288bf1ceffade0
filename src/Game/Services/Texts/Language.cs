using QvApiModels.Chat.Enums;
using QvApiModels.Common;
using QvEngine.Drawing;
using QvMetaTable.Defines;

namespace Game.Services.Texts;

/// <summary>What the game knows of one of its languages.</summary>
/// <param name="NameKey">The text with its name.</param>
/// <param name="Device">What devices call it.</param>
/// <param name="Local">What the platform's pages call it.</param>
/// <param name="Country">Where it is at home: the game is open in it when the application configuration names the country.</param>
/// <param name="Letters">Whose forms of the letters it has.</param>
/// <param name="Server">What the server calls it.</param>
/// <param name="Guild">What guilds call it.</param>
/// <param name="Channel">The chat's channel.</param>
/// <param name="Logo">The sprite with the game's name.</param>
public sealed record Language(
    string NameKey, string Device, string Local, string Country, TextLanguage Letters, Region.Language Server, GuildLanguageType Guild, LocalChannelCode Channel, string Logo);
