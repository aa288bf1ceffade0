using LocalServer.Guild.MadeUp;

namespace LocalServer.People;

/// <summary>What made-up people have of a language.</summary>
/// <param name="Talk">How the names of the two files in Config/Chatter end that hold their small talk.</param>
/// <param name="Names">Their names: in each pair, every first word with every second one.</param>
/// <param name="Guilds">What their guilds call themselves. A later language takes those of English: more guilds would change all that are there.</param>
internal sealed record Tongue(string Talk, (string First, string Second)[] Names, GuildWords Guilds);
